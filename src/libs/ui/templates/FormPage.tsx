import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from '../atoms/ScrollView';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { TypingPage } from './TypingPage';

export interface FormPageProps extends Pick<ScrollViewProps, 'ref' | 'contentContainerStyle'> {
  bar?: ReactNode;
  children: ReactNode;
  /** Stays at the bottom of the page, above the keyboard. */
  footer?: ReactNode;
}

/** A page to type in. */
export const FormPage = ({ bar, children, footer, ref, contentContainerStyle }: FormPageProps) => (
  <TypingPage>
    {bar}
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[CONTENT, contentContainerStyle]}
    >
      {children}
    </ScrollView>
    {footer}
  </TypingPage>
);

const CONTENT = { padding: SCREEN_PADDING_HORIZONTAL };
