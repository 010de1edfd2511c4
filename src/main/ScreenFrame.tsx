import { Component, Suspense, type ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Loading, Text } from '@/libs/ui';

const Failed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box flex={1} justifyContent="center" padding={24} backgroundColor={themeColors.white}>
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

/** What every screen stands in: it waits for the screen's code, and offers another try when that fails. */
export class ScreenFrame extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  render() {
    if (this.state.failed) return <Failed onRetry={() => this.setState({ failed: false })} />;
    return <Suspense fallback={<Loading loading useAsViewLayer />}>{this.props.children}</Suspense>;
  }
}
