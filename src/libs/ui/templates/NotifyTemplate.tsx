export interface NotifyTemplateProps {
  /** Shown as it is. */
  title?: string;
  /** Texts or their keys; what they enclose in `<bold>` tags is drawn bold. */
  descriptions?: readonly string[];
  /** A picture's address. */
  banner: string;
  /** A text's key. */
  ctaLabel?: string;
  onPressCTA?: () => void;
}

/** A notice that shows once, until its button is pressed. */
export const NotifyTemplate = (_props: NotifyTemplateProps) => null;
