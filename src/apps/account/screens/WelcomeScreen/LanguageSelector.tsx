import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { useRef } from 'react';
import { ChevronDown } from '@/assets/icons/ChevronDown';
import { changeLanguage, Language, LANGUAGE_LABEL_MAP, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  Box,
  LANGUAGE_FLAG_MAP,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BottomSheetRef,
  type BoxProps,
} from '@/libs/ui';

type Code = (typeof Language)[keyof typeof Language];

const SHEET_HEIGHTS = [228];
const ID = 'language_selector';

interface LanguageRowProps {
  code: Code;
  isCurrent: boolean;
  onPress: () => void;
}

const LanguageRow = ({ code, isCurrent, onPress }: LanguageRowProps) => {
  const Flag = LANGUAGE_FLAG_MAP[code];
  const id = `select-${code}`;
  return (
    <TouchArea
      isChosen={isCurrent}
      flexDirection="row"
      alignItems="center"
      paddingVertical={16}
      tapId={id}
      testID={`${ID}.${id}.touch_area`}
      onPress={onPress}
    >
      <Flag width={24} height={24} />
      <Text semiBold={isCurrent} flex={1} marginLeft={12}>
        {LANGUAGE_LABEL_MAP[code]}
      </Text>
      {isCurrent ? <CheckCircleIcon size={22} weight="fill" color={themeColors.primary100} /> : null}
    </TouchArea>
  );
};

/** Shows the app's language and offers the others. */
export const LanguageSelector = (box: BoxProps) => {
  const { t, language } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const current: Code = language === Language.EN ? Language.EN : Language.VI;
  const Flag = LANGUAGE_FLAG_MAP[current];

  const choose = (code: Code) => {
    void changeLanguage(code);
    sheet.current?.close();
  };

  return (
    <Box {...box}>
      <TouchArea
        flexDirection="row"
        alignItems="center"
        gap={8}
        padding={8}
        borderRadius={20}
        backgroundColor={themeColors.white}
        accessibilityLabel="open-language-selector"
        testID={`${ID}.open.touch_area`}
        onPress={() => sheet.current?.present()}
      >
        <Flag width={20} height={20} />
        <Text bold>{LANGUAGE_LABEL_MAP[current]}</Text>
        <ChevronDown width={14} height={14} color={themeColors.text100} />
      </TouchArea>
      <BottomSheet ref={sheet} snapPoints={SHEET_HEIGHTS}>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <Text bold size={16} lineHeight={24} textAlign="center" marginTop={8} marginBottom={8}>
            {t('welcome.choose_language')}
          </Text>
          {Object.values(Language).map((code) => (
            <LanguageRow key={code} code={code} isCurrent={code === current} onPress={() => choose(code)} />
          ))}
        </Box>
      </BottomSheet>
    </Box>
  );
};
