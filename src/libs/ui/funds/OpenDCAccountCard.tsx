import type { Icon } from 'phosphor-react-native';
import { BellRingingIcon } from 'phosphor-react-native/src/icons/BellRinging';
import { CertificateIcon } from 'phosphor-react-native/src/icons/Certificate';
import { useState, type ReactNode } from 'react';
import { ROVOVLogo } from '@/assets/icons/ROVOVLogo';
import { ROVOVLongLogo } from '@/assets/icons/ROVOVLongLogo';
import { hasStartedOpening, MFDCOpenAccountError, openDCAccountFlow } from '@/core/funds';
import { navigate, type RouteName } from '@/core/navigation';
import { store, useAppSelector, type RootState } from '@/core/state';
import { skipBanner } from '@/core/state/slices/openROVOV';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { STPopupMessage } from '../stock/dialogs/STPopupMessage';
import { WButton } from '../wealth/controls/WButton';
import { MFAccountExistedPopup } from './MFAccountExistedPopup';

type Opening = 'active' | 'in-progress' | 'retry' | 'pending';
type Notice = 'pending' | 'existed';

const openingOf = (state: RootState): Opening => {
  if (!hasStartedOpening(state)) return 'active';
  const action = state.dcAccount.user?.register_action;
  if (action === 'PENDING') return 'in-progress';
  return action === 'REJECTED' ? 'retry' : 'pending';
};

/** Goes on with the opening from where it stands; answers what the customer has to know instead. */
const goOn = (fromScreen: RouteName, logEvent: ReturnType<typeof useLogEvent>): Notice | undefined => {
  const state = store.getState();
  const opening = openingOf(state);
  const { register_action, rejected_reason } = state.dcAccount.user ?? {};
  const event = { partner: 'dc', from_screen: fromScreen };
  if (opening === 'active') logEvent('mf_partner_start_open_account', event);
  if (opening === 'pending') logEvent('mf_partner_continue_open_account', event);

  if (register_action === 'PENDING') return 'pending';
  if (rejected_reason === MFDCOpenAccountError.ACCOUNT_EXISTED) return 'existed';
  if (rejected_reason) logEvent('mf_partner_try_again_open_account', event);
  openDCAccountFlow.startScreen = fromScreen;
  const isNew = opening === 'active' && !rejected_reason;
  navigate(isNew ? 'MFOpenDCAccountIntroduce' : 'MFOpenDCAccount', { fromScreen });
  return undefined;
};

const Advantage = ({ icon: Icon, text }: { icon: Icon; text: string }) => (
  <Box flexDirection="row" alignItems="center" gap={8} marginTop={12}>
    <Icon size={20} color={themeColors.primary100} />
    <Text flex={1} color={themeColors.text80}>
      {text}
    </Text>
  </Box>
);

const Started = ({ title, badge, text }: { title: string; badge?: string; text: string }) => (
  <Box flexDirection="row" gap={12}>
    <ROVOVLogo width={40} height={40} />
    <Box flex={1}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={8}>
        <Text bold>{title}</Text>
        {badge ? (
          <Box paddingHorizontal={8} borderRadius={100} backgroundColor={themeColors.warning10}>
            <Text size={12} lineHeight={18} color={themeColors.warning}>
              {badge}
            </Text>
          </Box>
        ) : null}
      </Box>
      <Text color={themeColors.text70}>{text}</Text>
    </Box>
  </Box>
);

const Buttons = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" justifyContent="flex-end" gap={8} marginTop={12}>
    {children}
  </Box>
);

export interface OpenDCAccountCardProps {
  /** Where the opening returns to. */
  fromScreen: RouteName;
  testIDScreen?: string;
}

/** Invites the customer to open an account at the fund partner, or tells where the opening stands. */
export const OpenDCAccountCard = ({ fromScreen, testIDScreen = '' }: OpenDCAccountCardProps) => {
  const { t } = useTranslation();
  const opening = useAppSelector(openingOf);
  const [notice, setNotice] = useState<Notice>();
  const logEvent = useLogEvent();
  const open = () => setNotice(goOn(fromScreen, logEvent));
  const close = () => setNotice(undefined);

  const contents: Record<Opening, ReactNode> = {
    active: (
      <>
        <ROVOVLongLogo width={128} height={40} />
        <Text bold marginTop={12}>
          {t('mf_open_dc_account.open_account_to_buy_dc_mf_directly_title')}
        </Text>
        <Advantage
          icon={BellRingingIcon}
          text={t('mf_open_dc_account.open_account_to_buy_dc_mf_directly_description_1')}
        />
        <Advantage
          icon={CertificateIcon}
          text={t('mf_open_dc_account.open_account_to_buy_dc_mf_directly_description_2')}
        />
        <WButton
          marginTop={16}
          minHeight={40}
          label={t('mf_open_dc_account.open_account_to_buy_DC_MF_directly_cta')}
          accessibilityLabel="open_dc_account"
          onPress={open}
        />
      </>
    ),
    'in-progress': (
      <Started
        title={t('ROVOV')}
        badge={t('mf_open_dc_account.waiting_result')}
        text={t('mf_open_dc_account.in_progress_desc')}
      />
    ),
    retry: (
      <>
        <Started title={t('ROVOV')} text={t('mf_open_dc_account.try_again_desc')} />
        <Buttons>
          <WButton
            variation="tertiary"
            width={120}
            label={t('mf_open_dc_account.later')}
            accessibilityLabel="open_dc_account_later"
            onPress={() => store.dispatch(skipBanner())}
          />
          <WButton
            width={120}
            label={t('mf_open_dc_account.try_again')}
            accessibilityLabel="open_dc_account_again"
            onPress={open}
          />
        </Buttons>
      </>
    ),
    pending: (
      <>
        <Started
          title={t('mf_open_dc_account.open_account_title')}
          text={t('mf_open_dc_account.open_account_desc')}
        />
        <Buttons>
          <WButton
            width={120}
            label={t('mf_open_dc_account.continue')}
            accessibilityLabel="open_dc_account_continue"
            onPress={open}
          />
        </Buttons>
      </>
    ),
  };

  return (
    <Box
      testID={`${testIDScreen}.open_dc_account.box`}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.primary5}
    >
      {contents[opening]}
      <STPopupMessage
        visible={notice === 'pending'}
        title={t('mf_open_dc_account.pending_process_title')}
        description={t('mf_open_dc_account.pending_process_content')}
        buttonLabel={t('mf_open_dc_account.understand_label')}
        onPressButton={close}
        onClose={close}
      />
      <MFAccountExistedPopup visible={notice === 'existed'} onClose={close} />
    </Box>
  );
};
