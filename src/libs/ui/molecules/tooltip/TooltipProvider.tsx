import { useMemo, useState, type ReactNode } from 'react';
import { useAppSelector } from '@/core/state';
import { themeColors } from '@/core/theme';
import { TooltipContext, type TooltipControls } from './TooltipContext';
import { TooltipLayer, type Tooltip } from './TooltipLayer';

/** Holds the one bubble of the app and draws it over its children. */
export const TooltipProvider = ({ children }: { children?: ReactNode }) => {
  const isLocked = useAppSelector((state) => state.pinCode.isLocked);
  const currentScreen = useAppSelector((state) => state.navigator.currentScreen);
  const [isShown, setIsShown] = useState(false);
  const [tooltip, setTooltip] = useState<Tooltip>(() => ({
    content: '',
    anchor: { x: 0, y: 0, width: 0, height: 0 },
    style: { backgroundColor: themeColors.primary100, color: themeColors.iconInButton },
    testIDScreen: '',
    hasShadow: false,
  }));

  const controls = useMemo<TooltipControls>(
    () => ({
      showTooltip: (content, anchor, style, testIDScreen = '', contentComponent, hasShadow) => {
        setTooltip((last) => ({
          content,
          anchor,
          style: style ?? last.style,
          testIDScreen,
          contentComponent,
          hasShadow: Boolean(hasShadow),
        }));
        setIsShown(true);
      },
      closeTooltip: () => setIsShown(false),
    }),
    [],
  );

  // It belongs to the screen that it was opened on.
  const place = isLocked ? undefined : currentScreen;
  const [lastPlace, setLastPlace] = useState(place);
  if (place !== lastPlace) {
    setLastPlace(place);
    setIsShown(false);
  }

  return (
    <TooltipContext.Provider value={controls}>
      {children}
      {isShown && <TooltipLayer {...tooltip} onClose={controls.closeTooltip} />}
    </TooltipContext.Provider>
  );
};
