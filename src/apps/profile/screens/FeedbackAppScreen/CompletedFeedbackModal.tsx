/*
 * Thanks the customer over the whole screen once the feedback is sent. The close button, the
 * button at the bottom, the phone's back button and a timer all end in onPressDone, and the parent
 * must then turn isVisible off, because the modal doesn't hide itself.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeedbackSuccessIcon } from '@/assets/icons/FeedbackSuccessIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import { CloseButton, Box, Center, Modal, Text, WSubmitButton } from '@/libs/ui';

interface CompletedFeedbackModalProps {
  isVisible: boolean;
  onChangeIsVisible?: (isVisible: boolean) => void;
  onPressDone: () => void;
}

/** The thanks leave by themselves after two minutes. */
const STAY = 120_000;

export const CompletedFeedbackModal = (props: CompletedFeedbackModalProps) => {
  const { isVisible, onChangeIsVisible, onPressDone } = props;
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // Read only when the timer fires. With onPressDone itself among the effect's dependencies, a
  // parent that passes a new function on each render would start the two minutes again each time.
  const done = useLatest(onPressDone);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => done.current(), STAY);
    // Runs when the modal is hidden or unmounted: after a press at 10 seconds, nothing calls
    // onPressDone again at 120.
    return () => clearTimeout(timer);
  }, [isVisible, done]);

  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackButtonPress={onPressDone}
      containerStyle={styles.wholeScreen}
    >
      <Box flex={1} paddingTop={top} backgroundColor={themeColors.background700}>
        <CloseButton
          alignSelf="flex-end"
          padding={16}
          testID="completed_feedback_modal.close.touch_area"
          tapId="close"
          onPress={onPressDone}
          size={24}
        />
        <Center flex={1} paddingHorizontal={32}>
          <FeedbackSuccessIcon width={160} height={160} />
          <Text bold size={20} lineHeight={30} marginTop={24} textAlign="center">
            {t('feedback_app.thanks_for_feedback_title')}
          </Text>
          <Text marginTop={8} textAlign="center" color={themeColors.text70}>
            {t('feedback_app.thanks_for_feedback_content')}
          </Text>
        </Center>
        <WSubmitButton
          separateLine={false}
          label={t('feedback_app.back_to_home')}
          accessibilityLabel="back_to_home"
          onPress={onPressDone}
        />
      </Box>
    </Modal>
  );
};

/**
 * With no padding here, the inner box adds the top inset itself and its background also fills the
 * strip behind the status bar.
 */
const styles = StyleSheet.create({
  wholeScreen: { paddingTop: 0, paddingBottom: 0, paddingHorizontal: 0 },
});
