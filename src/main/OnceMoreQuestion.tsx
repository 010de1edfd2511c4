import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Repeated } from '@/core/graphql';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, serverNow } from '@/core/utils';
import { Box, Dialog, SCREEN_PADDING_HORIZONTAL, useAnnounced, WWarningBox } from '@/libs/ui';

/** A press that comes sooner, in ms, was meant for what the question has covered. */
const BEFORE_READ = 800;

const timeOf = (at: number) => {
  const isToday = formatDate(at) === formatDate(serverNow());
  return formatDate(at, { format: isToday ? 'HH:mm' : 'HH:mm, DD/MM' });
};

interface QuestionProps {
  first?: Repeated;
  isVisible: boolean;
  onAnswer: (wantsMore: boolean) => void;
}

export const OnceMoreQuestion = ({ first, isVisible, onAnswer }: QuestionProps) => {
  const { t } = useTranslation();
  const shownAt = useRef(0);
  useEffect(() => {
    if (isVisible) shownAt.current = Date.now();
  }, [isVisible]);
  const press = (wantsMore: boolean) => () => {
    if (Date.now() - shownAt.current >= BEFORE_READ) onAnswer(wantsMore);
  };
  return (
    <Dialog
      isVisible={isVisible}
      title={t('once_more.title')}
      content={first && t(`once_more.first.${first.kind}`, { what: first.what, time: timeOf(first.at) })}
      onClose={press(false)}
      main={{ label: t('once_more.no'), accessibilityLabel: 'show_first', onPress: press(false) }}
      other={{ label: t('once_more.yes'), accessibilityLabel: 'once_more', onPress: press(true) }}
      testIDScreen="once_more"
    />
  );
};

export const FirstOneNotice = ({ at }: { at: number }) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const text = t('once_more.is_first', { time: timeOf(at) });
  useAnnounced(text);
  return (
    <Box
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      paddingTop={8}
      paddingBottom={bottom + 16}
      backgroundColor={themeColors.background700}
    >
      <WWarningBox text={text} />
    </Box>
  );
};
