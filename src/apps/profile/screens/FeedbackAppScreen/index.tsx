/*
 * Lays out the feedback form and connects it to useFeedback, which holds the answers, the errors
 * and the sending. Input flows down as values and comes back through the hook's functions; the
 * rating takes a detour through a bottom sheet. Submit either marks the missing answers in red or
 * shows the loading layer, and after success the hook makes the thanks visible. Closing the thanks
 * also leaves the screen.
 */
import { leaveSteps } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  Box,
  FormPage,
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TextInput,
  TouchArea,
  useChoiceSheet,
  WBottomSheetSelector,
  WSubmitButton,
  MessageText,
} from '@/libs/ui';
import { Attachments } from './Attachments';
import { CompletedFeedbackModal } from './CompletedFeedbackModal';
import { EXPERIENCES, useFeedback } from './useFeedback';

const ID = 'feedback_app_screen';
/**
 * Kept by the input's maxLength alone; the hook doesn't check the length again before sending.
 */
const MOST_LETTERS = 500;

const ErrorLine = ({ text }: { text: string }) => (
  <MessageText size={12} lineHeight={18}>
    {text}
  </MessageText>
);

/** Takes what the customer thinks of the app. */
export const FeedbackAppScreen = () => {
  const { t } = useTranslation();
  const feedback = useFeedback();
  const { experience, text, errors, thanks } = feedback;
  // Connects the sheet to the hook: open shows the list, and a pressed row goes through
  // picker.onSelect to chooseExperience as a whole entry of EXPERIENCES, not just its value.
  const ratings = useChoiceSheet(feedback.chooseExperience);
  const red = { borderColor: themeColors.destructive };

  // The sheet, the thanks and the loading layer stand beside the form page and not inside it, so
  // they aren't part of its content. They come after it in the tree, with the loading layer last.
  return (
    <>
      <FormPage
        contentContainerStyle={{ gap: 20 }}
        bar={<NavigationBar title={t('side_menu.feedback')} testIDScreen={ID} />}
        footer={
          <WSubmitButton
            label={t('feedback_app.cta_label')}
            accessibilityLabel="submit_feedback"
            onPress={feedback.submit}
            testIDScreen={ID}
          />
        }
      >
        <Text color={themeColors.text70}>{t('feedback_app.introduce')}</Text>
        <Box gap={8}>
          <Text bold>{t('feedback_app.experience_question')}</Text>
          <WBottomSheetSelector
            placeholder={t('feedback_app.experience_placeholder')}
            selectedItem={experience && <Text semiBold>{t(experience.label)}</Text>}
            selectorStyle={errors.experience && red}
            accessibilityLabel="choose_feedback_experience"
            tapId="choose_feedback_experience"
            testIDScreen={ID}
            onPress={() => {
              // Clears the red border as soon as the customer starts to answer. If the sheet is
              // then closed without a choice, the error stays away until the next submit checks
              // again.
              feedback.clearError('experience');
              ratings.open();
            }}
          />
          {errors.experience ? <ErrorLine text={t('feedback_app.experience_error')} /> : null}
        </Box>
        <Box gap={8}>
          <TextInput
            label={<Text bold>{t('feedback_app.your_feedback')}</Text>}
            labelRight={
              <Text size={12} lineHeight={18} color={themeColors.text60}>
                {t('feedback_app.your_feedback_length', { length: text.length })}
              </Text>
            }
            value={text}
            onChangeText={feedback.setText}
            onFocus={() => feedback.clearError('text')}
            onBlur={feedback.leaveText}
            placeholder={t('feedback_app.your_feedback_placeholder')}
            multiline
            textAlignVertical="top"
            maxLength={MOST_LETTERS}
            height={140}
            inputStyle={{ height: '100%' }}
            borderColor={errors.text ? themeColors.destructive : undefined}
            accessibilityLabel="your_feedback"
            testIDScreen={ID}
          />
          {errors.text ? <ErrorLine text={t('feedback_app.your_feedback_error')} /> : null}
        </Box>
        <Attachments
          files={feedback.files}
          onAdd={() => void feedback.add()}
          onRemove={feedback.remove}
          testIDScreen={ID}
        />
      </FormPage>
      <BottomSheet ref={ratings.picker.ref}>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={24}>
          <Text bold size={16} lineHeight={24} marginTop={8} marginBottom={8} textAlign="center">
            {t('feedback_app.experience_placeholder')}
          </Text>
          {EXPERIENCES.map((choice) => (
            <TouchArea
              key={choice.value}
              tapId={`select-${choice.value}`}
              testID={`${ID}.select-${choice.value}.touch_area`}
              paddingVertical={14}
              borderBottomWidth={1}
              borderBottomColor={themeColors.borderBottomTabBar}
              onPress={() => ratings.picker.onSelect(choice)}
            >
              <Text>{t(choice.label)}</Text>
            </TouchArea>
          ))}
        </Box>
      </BottomSheet>
      <CompletedFeedbackModal
        isVisible={thanks.isVisible}
        onPressDone={() => {
          // The way out for every button of the thanks and for its timer. Hiding comes first,
          // which also stops that timer; then this screen is named as the step to leave.
          thanks.onHide();
          leaveSteps(['FeedbackAppScreen']);
        }}
      />
      <Loading loading={feedback.isSending} testIDScreen={ID} />
    </>
  );
};
