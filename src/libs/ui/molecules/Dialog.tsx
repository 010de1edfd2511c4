import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button, type ButtonProps } from '../atoms/Button';
import { Text } from '../atoms/Text';
import { Alert, type AlertProps } from './Alert';
import { CornerCross, DialogTop } from './DialogTop';

export interface Answer extends Pick<
  ButtonProps,
  'accessibilityLabel' | 'disabled' | 'loading' | 'tapId' | 'testID' | 'variation'
> {
  label: string;
  onPress?: () => unknown;
}

export interface DialogContentProps {
  /** Stands above the title. */
  picture?: ReactNode;
  /** Stands before the title. */
  icon?: ReactNode;
  title?: string;
  titleTestID?: string;
  /** A text, or what is drawn in its place. */
  content?: ReactNode;
  /** The prominent answer. */
  main?: Answer;
  other?: Answer;
  /** Both answers in one row. */
  isRow?: boolean;
  /** What the Escape key and the phone's way back do; undefined where the customer has to answer. */
  onClose: (() => void) | undefined;
  hasCross?: boolean;
  /** The cross's name in the events of its taps. */
  closeId?: string;
  /** The same, where tests find the cross by `closeId`. */
  closeTapId?: string;
  /** Where the texts begin. */
  align?: 'center' | 'left';
  testIDScreen?: string;
}

export interface DialogProps extends DialogContentProps, Pick<AlertProps, 'behind' | 'testID'> {
  isVisible: boolean;
  /** A press beside the card closes, too. */
  closesBeside?: boolean;
}

/** What stands on the card of a dialog, for the few places where no window may open. */
export const DialogContent = (props: DialogContentProps) => {
  const { picture, icon, title, titleTestID, content, main, other, isRow } = props;
  const { onClose, hasCross, closeTapId, align = 'center', testIDScreen } = props;
  const { closeId = `${testIDScreen ?? ''}.close_notice.touch_area` } = props;
  const isCentred = align === 'center';
  const closeByCross = hasCross ? onClose : undefined;
  // On the narrowest phones a label has a hundred points.
  const place = isRow ? { flex: 1, paddingHorizontal: 4 } : undefined;
  return (
    <>
      {picture ? (
        <Box alignItems={isCentred ? 'center' : 'flex-start'} marginBottom={12}>
          {picture}
        </Box>
      ) : null}
      <DialogTop
        icon={icon}
        title={title}
        titleTestID={titleTestID}
        isCentred={isCentred}
        onClose={picture ? undefined : closeByCross}
        closeId={closeId}
        closeTapId={closeTapId}
      />
      {picture && closeByCross ? <CornerCross onClose={closeByCross} {...{ closeId, closeTapId }} /> : null}
      <Box marginTop={8}>
        {typeof content === 'string' ? (
          <Text textAlign={align} color={themeColors.text80}>
            {content}
          </Text>
        ) : (
          content
        )}
      </Box>
      {main || other ? (
        <Box flexDirection={isRow ? 'row' : 'column'} gap={8} marginTop={24}>
          {main ? <Button {...place} testIDScreen={testIDScreen} {...main} /> : null}
          {other ? <Button variation="tertiary" {...place} testIDScreen={testIDScreen} {...other} /> : null}
        </Box>
      ) : null}
    </>
  );
};

/** A question or a notice, with up to two answers. It closes when its owner hides it. */
export const Dialog = ({ isVisible, closesBeside, behind, testID, ...content }: DialogProps) => (
  <Alert
    visible={isVisible}
    onRequestClose={content.onClose}
    onBackdropPress={closesBeside ? content.onClose : undefined}
    behind={behind}
    testID={testID}
  >
    <DialogContent {...content} />
  </Alert>
);
