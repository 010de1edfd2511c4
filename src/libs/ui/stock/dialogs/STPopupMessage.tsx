import { TSPopupMessage, type TSPopupMessageProps } from '../../wealth/dialogs/TSPopupMessage';

export interface STPopupMessageProps extends Omit<
  TSPopupMessageProps,
  'buttonId' | 'hasCloseButton' | 'secondaryButtonId'
> {
  invisibleCloseButton?: boolean;
}

/** The stock section's message, with a cross and up to two answers. Its owner hides it. */
export const STPopupMessage = ({ invisibleCloseButton, ...message }: STPopupMessageProps) => (
  <TSPopupMessage
    {...message}
    hasCloseButton={!invisibleCloseButton}
    buttonId="button-popup"
    secondaryButtonId="secondary-button-popup"
  />
);
