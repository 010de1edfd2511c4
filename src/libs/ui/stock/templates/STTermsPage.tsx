/*
 * Shows the terms of use in a scrolling box with a button to agree, and logs both the visit and
 * the agreement. The page doesn't record the agreement itself: it calls `onAgree`, and the parent
 * steers the button through `disabled` and `loading`. Extra fields from the parent sit between the
 * terms and the button.
 */
import { useEffect, type ReactNode } from 'react';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box } from '../../atoms/Box';
import { CloseButton } from '../../atoms/CloseButton';
import { ScrollView } from '../../atoms/ScrollView';
import { RichText } from '../../molecules/RichText';
import { TypingPage } from '../../templates/TypingPage';
import { STSafeAreaView } from '../frame/STSafeAreaView';
import { STButton } from '../STButton';
import { STText } from '../STText';

export interface STTermsPageProps {
  /** Who has led here, for the analytics. */
  fromScreen?: string;
  /**
   * Its result is neither awaited nor caught, so an asynchronous caller shows progress through
   * `loading` and handles its own failures.
   */
  onAgree: () => unknown;
  disabled?: boolean;
  loading?: boolean;
  /** What else is asked for, above the button. */
  children?: ReactNode;
}

/**
 * The text is one translation cut at each exact "<br/>": "A<br/>B" becomes two paragraphs with a
 * gap between them. The index will do as key because the paragraphs are never reordered.
 */
const Terms = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} borderRadius={16} marginVertical={16} backgroundColor={themeColors.primary5}>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
        {t('stock.TAndC')
          .split('<br/>')
          .map((paragraph, index) => (
            <RichText key={index} text={paragraph} />
          ))}
      </ScrollView>
    </Box>
  );
};

/** The terms of the own account, for whoever is about to open it. */
export const STTermsPage = ({ fromScreen, onAgree, disabled, loading, children }: STTermsPageProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  // Logs once on opening, and again if `fromScreen` changes while the page is open.
  useEffect(() => logEvent('stock_visit_frs_tandc', { from_screen: fromScreen }), [logEvent, fromScreen]);
  const agree = () => {
    // Logged before the callback, so the event goes out even if `onAgree` throws or leaves the
    // page.
    logEvent('stock_confirm_frs_tandc');
    onAgree();
  };
  return (
    <STSafeAreaView>
      <TypingPage>
        <Box flex={1} padding={24} paddingTop={12}>
          <Box flexDirection="row" alignItems="center" justifyContent="space-between">
            <STText bold size={24} lineHeight={32}>
              {t('stock.frs_t_and_c.terms_of_use')}
            </STText>
            <CloseButton size={24} onPress={goBack} />
          </Box>
          <Terms />
          {children}
          <STButton
            title={t('stock.frs_t_and_c.read_and_agree')}
            accessibilityLabel="agree-t&c"
            marginTop={16}
            disabled={disabled}
            loading={loading}
            onPress={agree}
          />
        </Box>
      </TypingPage>
    </STSafeAreaView>
  );
};
