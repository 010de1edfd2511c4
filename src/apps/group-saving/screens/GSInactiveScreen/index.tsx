import { useInterestRateString, useTermString } from '@/core/hooks';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { openContractStep, useSavingContract } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import i18n, { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Center,
  getWidth,
  Image,
  NavigationBar,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  WSubmitButton,
} from '@/libs/ui';
import { GSCloseCircle } from '../../components/GSCloseCircle';

const ID = 'gs_inactive_screen';
const PICTURES = 'static/mavelo-apps-v2/gs-inactive-screen';
const SIZE = Math.min(getWidth(100) - 75, 280);

const NOT_STARTED = 'deactivate_at_cp_start';

/** How a group has ended, and the text of it; the server may know others, and brings their texts. */
const useEnding = () => {
  const { t } = useTranslation();
  const { autoTriggerSource, extendedToGroupPid, ...group } = useRouteParams('GSInactiveScreen');
  const offer = useAppSelector(({ fs }) => fs.latestOffer);
  const values = {
    termString: useTermString(group.duration),
    groupName: group.groupName ?? '',
    interestRateString: useInterestRateString(offer?.interest_rate ?? 0),
  };
  const isSettled = autoTriggerSource === 'settle_group';
  const isExtended = isSettled && !!extendedToGroupPid;
  const settled = isExtended ? 'settle_group_extend_group' : 'settle_group_dismiss_group';
  const textFor = (part: 'title' | 'content', ending = NOT_STARTED) => {
    const key = `inactive_group.${part}_${ending}`;
    return i18n.exists(key) ? key : `inactive_group.${part}_${NOT_STARTED}`;
  };
  return {
    values,
    title: textFor('title', autoTriggerSource),
    content: textFor('content', isSettled ? settled : autoTriggerSource),
    picture: fromCDN(`${PICTURES}/${isSettled ? 'settle-success' : 'cheer-up'}.png`),
    label: t(isExtended ? 'inactive_group.button_extend_group' : 'inactive_group.button_label'),
    goOn: () => {
      if (!isExtended) return replaceSteps(['GSInactiveScreen'], 'FSDetailScreen');
      const next = group.extendedToGroupStatus === 'active' ? 'GSActiveGroupDetailsScreen' : 'GSDetailScreen';
      replaceSteps(['GSInactiveScreen'], next, { groupPid: extendedToGroupPid });
    },
  };
};

/** Money that came in before the contract was signed goes nowhere until it is. */
const useWaitingMoney = () => {
  const { t } = useTranslation();
  const { isWaiting } = useRouteParams('GSInactiveScreen');
  const { step, isConfirmContract } = useSavingContract();
  if (!isWaiting || isConfirmContract) return undefined;
  return {
    content: 'inactive_group.content_waits_for_contract',
    label: t('remind_contract_card.sign_contract'),
    goOn: () => openContractStep(step),
  };
};

/** A group that has ended: how, and where it goes on. */
export const GSInactiveScreen = () => {
  const ending = { ...useEnding(), ...useWaitingMoney() };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={<GSCloseCircle tapId="close" testID={`${ID}.close.touch_area`} onPress={goBack} />}
        testIDScreen={ID}
      />
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL}>
        <RichText text={ending.title} values={ending.values} bold size={24} lineHeight={32} />
        <RichText text={ending.content} values={ending.values} marginTop={8} color={themeColors.text80} />
        <Center flex={1}>
          <Image source={{ uri: ending.picture }} width={SIZE} height={SIZE} resizeMode="contain" />
        </Center>
      </Box>
      <WSubmitButton
        label={ending.label}
        accessibilityLabel="go-to-flexile-saving"
        tapId="go-to-flexile-saving"
        testIDScreen={ID}
        onPress={ending.goOn}
      />
    </Box>
  );
};
