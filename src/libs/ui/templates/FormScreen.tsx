import type { ReactNode } from 'react';
import { Text } from '../atoms/Text';
import { NavigationBar } from '../molecules/NavigationBar';
import { FormPage, type FormPageProps } from './FormPage';

export interface FormScreenProps extends Pick<FormPageProps, 'children' | 'footer'> {
  title: string;
  onBack?: () => void;
  /** In the bar. */
  right?: ReactNode;
  testIDScreen: string;
}

/** A screen that asks for one thing. */
export const FormScreen = ({ title, children, footer, onBack, right, testIDScreen }: FormScreenProps) => (
  <FormPage
    bar={<NavigationBar shadow={false} onBack={onBack} right={right} testIDScreen={testIDScreen} />}
    footer={footer}
  >
    <Text bold size={24} lineHeight={32} testID={`${testIDScreen}.title.text`}>
      {title}
    </Text>
    {children}
  </FormPage>
);
