/*
 * Lists the languages of the app and switches to the one that is pressed. The screen keeps no
 * choice of its own: changeLanguage makes the change, and the tick follows the language that
 * useTranslation reports. Premium customers get the same rows in another look, without the side
 * padding.
 */
import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { useIsPremium } from '@/core/state';
import { changeLanguage, Language, LANGUAGE_LABEL_MAP, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, LANGUAGE_FLAG_MAP, NavigationBar, SCREEN_PADDING_HORIZONTAL, Text, TouchArea } from '@/libs/ui';

const ID = 'language_switch_screen';

/**
 * The order here is the order on screen. The accessibility label also goes into the test ID and is
 * not always the language code, so tests depend on its exact spelling.
 */
const ROWS = [
  { code: Language.EN, accessibilityLabel: 'en' },
  { code: Language.VI, accessibilityLabel: 'vn' },
] as const;

/** Premium rows are flat and divided by a line; the others are tinted boxes. */
const lookOf = (isPremium: boolean) =>
  isPremium
    ? { borderBottomWidth: 1, borderBottomColor: themeColors.lacqueredLiquorice100 }
    : { borderRadius: 12, marginBottom: 12, backgroundColor: themeColors.surfacePrimary };

export const LanguageSwitchScreen = () => {
  const { t, language } = useTranslation();
  const isPremium = useIsPremium();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('language_switch.title')} testIDScreen={ID} />
      <Box padding={isPremium ? 0 : SCREEN_PADDING_HORIZONTAL}>
        {ROWS.map(({ code, accessibilityLabel }) => {
          // Needs the capital letter: JSX takes a lower-case name for a built-in element and not
          // for a variable.
          const Flag = LANGUAGE_FLAG_MAP[code];
          return (
            <TouchArea
              key={code}
              testID={`${ID}.${accessibilityLabel}.touch_area`}
              accessibilityLabel={accessibilityLabel}
              isChosen={language === code}
              flexDirection="row"
              alignItems="center"
              padding={16}
              {...lookOf(isPremium)}
              onPress={() => changeLanguage(code)}
            >
              <Flag width={28} height={28} />
              <Text semiBold flex={1} marginLeft={12}>
                {LANGUAGE_LABEL_MAP[code]}
              </Text>
              {language === code ? (
                <CheckIcon size={20} weight="bold" color={themeColors.primary100} />
              ) : null}
            </TouchArea>
          );
        })}
      </Box>
    </Box>
  );
};
