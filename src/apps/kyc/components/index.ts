export { Button } from './Button';
export { CaptureCard } from './CaptureCard';
export { CaptureImageProgressBar } from './CaptureImageProgressBar';
export { GuideItem } from './GuideItem';
export { KYCBottomSheetPicker } from './KYCBottomSheetPicker';
export { KYCDateTimePicker } from './KYCDateTimePicker';
export { KYCTextInput } from './KYCTextInput';
