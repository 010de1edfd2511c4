import type { Icon } from 'phosphor-react-native';
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';
import type { ReactNode } from 'react';
import { useBackHandler } from '@/core/hooks';
import { useWayOut } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { CloseButton } from '../../atoms/CloseButton';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { useAnnounced } from '../../atoms/useAnnounced';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { Center } from '../../molecules/Center';
import { NavigationBar } from '../../molecules/NavigationBar';
import { RichText } from '../../molecules/RichText';
import { WSubmitButton, type WSubmitButtonProps } from '../controls/WSubmitButton';

const STATUS: Record<NonNullable<WResultScreenProps['status']>, { icon: Icon; color: string }> = {
  pending: { icon: ClockIcon, color: themeColors.warning100 },
  success: { icon: CheckCircleIcon, color: themeColors.positive100 },
  failed: { icon: WarningCircleIcon, color: themeColors.destructive },
};

interface FrameProps {
  /** In place of the bar with the cross. */
  header?: ReactNode;
  children?: ReactNode;
  button?: Pick<WSubmitButtonProps, 'label' | 'accessibilityLabel' | 'disabled' | 'loading'> & {
    onPress?: () => unknown;
  };
  /** The cross and the phone's way back. Without it there is no cross, and the way back is that of the button. */
  onClose?: () => void;
  /** Of the cross. */
  accessibilityLabel?: string;
  closeTestID?: string;
  /** The cross's name in the events of its taps. */
  closeTapId?: string;
  testIDScreen: string;
}

/** What results stand in. The way back is closed: what led here is over. */
export const ResultFrame = (props: FrameProps) => {
  const { header, children, button, onClose, accessibilityLabel, testIDScreen } = props;
  const wayOut = useWayOut();
  const close = onClose && (() => void wayOut(onClose));
  const goOn = () => wayOut(button?.onPress);
  const isBusy = button?.disabled || button?.loading;
  useBackHandler(close ?? (() => void (isBusy || goOn())));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      {header ?? (
        <NavigationBar
          left={null}
          right={
            close ? (
              <CloseButton
                testID={props.closeTestID ?? `${testIDScreen}.close.touch_area`}
                accessibilityLabel={accessibilityLabel}
                tapId={props.closeTapId}
                size={24}
                onPress={close}
              />
            ) : null
          }
          testIDScreen={testIDScreen}
        />
      )}
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40, gap: 24 }}
      >
        {children}
      </ScrollView>
      {button ? <WSubmitButton {...button} onPress={goOn} testIDScreen={testIDScreen} /> : null}
    </Box>
  );
};

interface OutcomeProps {
  status?: 'pending' | 'success' | 'failed';
  /** Whoever has decided; its picture carries the status. */
  logo?: ReactNode;
  /** In place of both. */
  picture?: ReactNode;
  title: string;
  /** Stands out below the title. */
  amount?: string;
  /** A text's key, or a text; may mark bold stretches. */
  description?: string;
  testIDScreen: string;
}

const Outcome = (props: OutcomeProps) => {
  const { status = 'success', logo, picture, title, amount, description, testIDScreen } = props;
  const { icon: StatusIcon, color } = STATUS[status];
  useAnnounced([title, amount].filter(Boolean).join('. '));
  return (
    <Center marginTop={16}>
      {picture ?? (
        <Center width={96} height={96} borderRadius={48} backgroundColor={themeColors.surfacePrimary}>
          {logo}
          <Box position="absolute" top={0} right={0}>
            <StatusIcon size={32} weight="fill" color={color} />
          </Box>
        </Center>
      )}
      <Text
        bold
        size={20}
        lineHeight={28}
        marginTop={20}
        textAlign="center"
        testID={`${testIDScreen}.title.text`}
      >
        {title}
      </Text>
      {amount ? (
        <Text
          bold
          size={32}
          lineHeight={42}
          marginTop={8}
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={`${testIDScreen}.amount.text`}
        >
          {amount}
        </Text>
      ) : null}
      {description ? (
        <RichText text={description} marginTop={8} textAlign="center" color={themeColors.text70} />
      ) : null}
    </Center>
  );
};

export interface WResultScreenProps
  extends Omit<OutcomeProps, 'title'>, Omit<FrameProps, 'accessibilityLabel'> {
  /** Without it nobody knows yet what has become of it, and only `children` are drawn. */
  title?: string;
}

/** What has become of something that the customer asked for. */
export const WResultScreen = (props: WResultScreenProps) => {
  const { status, logo, picture, title, amount, description, children, ...frame } = props;
  const { testIDScreen } = frame;
  return (
    <ResultFrame {...frame}>
      {title ? <Outcome {...{ status, logo, picture, title, amount, description, testIDScreen }} /> : null}
      {children}
    </ResultFrame>
  );
};
