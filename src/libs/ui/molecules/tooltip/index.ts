export { TooltipButton, type TooltipButtonProps } from './TooltipButton';
export {
  TooltipContext,
  type TooltipAnchor,
  type TooltipControls,
  type TooltipStyle,
} from './TooltipContext';
export { TooltipProvider } from './TooltipProvider';
