import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { RE_KYC_IN_REVIEW } from '@/core/constants';
import { openKyc } from '@/core/kyc';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

export interface WKYCStatusProps {
  /** The chip asks for what is missing instead of only naming it. */
  hasCTA?: boolean;
}

const lookOf = (status: string, mustRepeat: boolean, hasCTA: boolean) => {
  const { warning, warning10, primary100, primary10, positive100, positive10 } = themeColors;
  if (mustRepeat) {
    return hasCTA
      ? ({ text: 'side_menu.update_kyc', colour: warning, background: warning10 } as const)
      : ({ text: 'side_menu.update_kyc_shorthand', colour: primary100, background: primary10 } as const);
  }
  if (status === 'approved') {
    return { text: 'side_menu.verified', colour: positive100, background: positive10 } as const;
  }
  if (status === 'pending') {
    return { text: 'side_menu.verifying', colour: warning, background: warning10 } as const;
  }
  const { destructiveText, destructive10 } = themeColors;
  return { text: 'common.not_verified', colour: destructiveText, background: destructive10 } as const;
};

/** Where the customer's identity check stands; it opens what comes next. */
export const WKYCStatus = ({ hasCTA = false }: WKYCStatusProps) => {
  const { t } = useTranslation();
  const status = useAppSelector((state) => state.user?.kyc?.status ?? '');
  const reason = useAppSelector((state) => state.kyc.needReKyc?.reason);
  const isInReview = reason === RE_KYC_IN_REVIEW;
  const look = isInReview ? lookOf('pending', false, hasCTA) : lookOf(status, Boolean(reason), hasCTA);
  return (
    <TouchArea
      testID="kyc_status.touch_area"
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      paddingHorizontal={8}
      paddingVertical={2}
      borderRadius={100}
      backgroundColor={look.background}
      onPress={openKyc}
    >
      <Text semiBold size={12} lineHeight={18} textAlign="center" color={look.colour}>
        {t(look.text)}
      </Text>
      {hasCTA ? <CaretRightIcon size={12} color={look.colour} style={{ marginLeft: 4 }} /> : null}
    </TouchArea>
  );
};
