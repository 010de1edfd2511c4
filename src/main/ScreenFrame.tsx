import { Component, Suspense, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Text } from '@/libs/ui';

const Failed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box flex={1} justifyContent="center" padding={24} backgroundColor={themeColors.background700}>
      <Text bold size={20} lineHeight={30} textAlign="center">
        {t('screen_error.title')}
      </Text>
      <Text textAlign="center" marginTop={8} marginBottom={24}>
        {t('screen_error.body')}
      </Text>
      <Button label={t('common.retry')} onPress={onRetry} />
    </Box>
  );
};

const Waiting = ({ text }: { text?: string }) => (
  <Box flex={1} justifyContent="center" backgroundColor={themeColors.background700}>
    <ActivityIndicator color={themeColors.primary100} />
    {text && (
      <Text textAlign="center" marginTop={16}>
        {text}
      </Text>
    )}
  </Box>
);

interface Props {
  /** Shown while the screen's code loads. */
  waitingText?: string;
  children: ReactNode;
}

/** What every screen stands in: it waits for the screen's code, and offers another try when that fails. */
export class ScreenFrame extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  render() {
    if (this.state.failed) return <Failed onRetry={() => this.setState({ failed: false })} />;
    const { waitingText, children } = this.props;
    return <Suspense fallback={<Waiting text={waitingText} />}>{children}</Suspense>;
  }
}
