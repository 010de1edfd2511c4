import { SmileySadIcon } from 'phosphor-react-native/src/icons/SmileySad';
import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';
import { useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack, navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Button,
  CloseButton,
  getHeight,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WSubmitButton,
  type BottomSheetRef,
} from '@/libs/ui';
import { SelectItem } from './SelectItem';
import { SuccessSheet } from './SuccessSheet';
import { useChallenge, type Challenge } from './useChallenge';

const ID = 'savings_challenge_screen';
const HEADER = fromCDN('static/mavelo-apps-v2/savings/header_background.png');

/** As wide as the close button needs: the title is long. */
const SLOT = { width: 56 };

const Header = () => {
  const { t } = useTranslation();
  return (
    <Box>
      <Box position="absolute" top={0} left={0} right={0}>
        <Image source={{ uri: HEADER }} width="100%" height={getHeight(12)} resizeMode="cover" />
      </Box>
      <NavigationBar
        transparent
        title={t('question_challenge.title')}
        color={themeColors.white}
        left={null}
        right={<CloseButton color={themeColors.white} onPress={goBack} />}
        leftStyle={SLOT}
        rightStyle={SLOT}
        style={{ height: getHeight(14) }}
        testIDScreen={ID}
      />
    </Box>
  );
};

/** What friends get to see, too. */
const Quiz = ({ quiz, selected, setSelected, isRight, card }: Challenge) => (
  <View
    ref={card}
    collapsable={false}
    style={{ padding: SCREEN_PADDING_HORIZONTAL, backgroundColor: themeColors.background700 }}
  >
    <Box aspectRatio={3} borderRadius={12} overflow="hidden" backgroundColor={themeColors.primary10}>
      {quiz?.image_url ? (
        <Image source={{ uri: fromCDN(quiz.image_url) }} width="100%" height="100%" resizeMode="cover" />
      ) : null}
    </Box>
    <Text bold size={16} lineHeight={24} marginTop={16} marginBottom={4}>
      {quiz?.question}
    </Text>
    {quiz?.options?.map(({ id, value }) => (
      <SelectItem
        key={id}
        title={value}
        value={id}
        onPress={setSelected}
        selected={id === selected}
        confirmed={isRight !== undefined}
        correctAnswer={quiz.correct_id}
      />
    ))}
  </View>
);

const Note = ({ isRight }: Challenge) => {
  const { t } = useTranslation();
  if (isRight) return null;
  if (isRight === undefined)
    return (
      <Box flexDirection="row" gap={8} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <WarningCircleIcon size={20} color={themeColors.text60} />
        <Text flex={1} color={themeColors.text60}>
          {t('question_challenge.note')}
        </Text>
      </Box>
    );
  return (
    <Box alignItems="center" gap={8} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <SmileySadIcon size={54} color={themeColors.text60} />
      <Text textAlign="center">{t('question_challenge.wrong_answer')}</Text>
    </Box>
  );
};

const BottomBar = ({ selected, isRight, submit, isSubmitting, askFriends, isSharing }: Challenge) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  if (isRight) return null;
  if (isRight === false) return <WSubmitButton label={t('question_challenge.close')} onPress={goBack} />;
  const isBusy = isSubmitting || isSharing;
  return (
    <Box
      flexDirection="row"
      gap={12}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      paddingVertical={12}
      marginBottom={bottom}
    >
      <Button
        flex={1}
        variation="secondary"
        label={t('question_challenge.ask_friends')}
        loading={isSharing}
        disabled={isBusy}
        onPress={() => void askFriends()}
      />
      <Button
        flex={1}
        label={t('question_challenge.answer')}
        loading={isSubmitting}
        disabled={isBusy || selected === undefined}
        onPress={() => void submit()}
      />
    </Box>
  );
};

/** One question, which the customer answers once; the right answer earns a better rate for the first savings. */
export const SavingsChallengeScreen = () => {
  const sheet = useRef<BottomSheetRef>(null);
  const challenge = useChallenge(() => sheet.current?.present());
  const seePromotion = () => {
    sheet.current?.close();
    goBack();
    navigate('SavingsHomeScreen');
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <Header />
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <Quiz {...challenge} />
        <Note {...challenge} />
      </ScrollView>
      <BottomBar {...challenge} />
      <SuccessSheet ref={sheet} onSeePromotion={seePromotion} />
    </Box>
  );
};
