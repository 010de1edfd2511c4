import { Component, useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { goBack, navigationRef, ScreenWaiting } from '@/core/navigation';
import { FABMode } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Text, UnderButton } from '@/libs/ui';
import { FailedPage } from './FailedPage';
import { FirstOneNotice, takeFirstOne } from './OnceMore';
import { getFABModeByScreen } from './screens';
import { LaunchScreen } from './screens/LaunchScreen';

const Failed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <FailedPage title={t('screen_error.title')} body={t('screen_error.body')} onRetry={onRetry}>
      {navigationRef.isReady() && navigationRef.canGoBack() ? (
        <Button marginTop={12} variation="secondary" label={t('common.back')} onPress={goBack} />
      ) : null}
    </FailedPage>
  );
};

/** Most code is there before a customer would notice: only a longer wait shows a sign of it. */
const PATIENCE = 300;

const Waiting = ({ text }: { text?: string }) => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Box flex={1} justifyContent="center" backgroundColor={themeColors.background700}>
      {isLong && <ActivityIndicator color={themeColors.primary100} />}
      {isLong && text && (
        <Text textAlign="center" marginTop={16}>
          {text}
        </Text>
      )}
    </Box>
  );
};

/** What the launch screen leads to takes its place when it is there. */
const AFTER_LAUNCH = ['WelcomeScreen', 'HomeTabBar', 'ZLPHomeScreen'];

const waitingFor = (route: string) => {
  if (AFTER_LAUNCH.includes(route)) return <LaunchScreen />;
  return <Waiting text={route === 'StockApp' ? 'Loading Stock App...' : undefined} />;
};

interface Props {
  route: string;
  children: ReactNode;
}

/** What every screen stands in: it waits for the screen's code, and offers another try when that fails. */
export class ScreenFrame extends Component<Props, { failed: boolean }> {
  state = { failed: false };
  waiting = waitingFor(this.props.route);
  firstAt = takeFirstOne();

  static getDerivedStateFromError = () => ({ failed: true });

  render() {
    if (this.state.failed) return <Failed onRetry={() => this.setState({ failed: false })} />;
    const isUnderButton = getFABModeByScreen(this.props.route) !== FABMode.invisible;
    return (
      <UnderButton value={isUnderButton}>
        <ScreenWaiting value={this.waiting}>{this.props.children}</ScreenWaiting>
        {this.firstAt !== undefined && <FirstOneNotice at={this.firstAt} />}
      </UnderButton>
    );
  }
}
