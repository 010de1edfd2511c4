import { useRef } from 'react';
import { FriendShip } from '@/assets/icons/FriendShip';
import { checkContactsPermission } from '@/core/contacts';
import { navigate } from '@/core/navigation';
import { store, useAppSelector } from '@/core/state';
import { saveIsAllowedContact } from '@/core/state/slices/onboarding';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  BottomSheet,
  Box,
  Button,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  type BottomSheetRef,
  WFooter,
} from '@/libs/ui';
import { SkipLink } from '../../components/SkipLink';
import { Referrers } from './Referrers';
import { Refused } from './Refused';

const ID = 'find_referral_code_screen';
const LIST_HEIGHT = ['85%'];

const Introduction = () => {
  const { t } = useTranslation();
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" padding={SCREEN_PADDING_HORIZONTAL}>
      <FriendShip width={180} height={180} />
      <Text bold size={24} lineHeight={32} textAlign="center" marginTop={24}>
        {t('find_referral_code.title')}
      </Text>
      <Text textAlign="center" marginTop={8} color={themeColors.text70}>
        {t('find_referral_code.description')}
      </Text>
    </Box>
  );
};

const enterCode = () => navigate('InputReferralCodeScreen');

/** The customer picks who invited them from the phone book. */
export const FindReferralCodeScreen = () => {
  const { t } = useTranslation();
  const isAllowed = useAppSelector(({ onboarding }) => onboarding.isAllowedContact);
  const logEvent = useLogEvent();
  const sheet = useRef<BottomSheetRef>(null);

  const answer = (isAllowedContact: boolean) => {
    logEvent('allow_phonebook', { phonebook: isAllowedContact ? 'accept' : 'deny' });
    store.dispatch(saveIsAllowedContact({ isAllowedContact }));
    sheet.current?.present();
  };
  const search = () => {
    logEvent('find_referral_code');
    void checkContactsPermission(
      () => answer(true),
      () => answer(false),
    );
  };
  const handleSelectFriend = (code: string, phone: string) => {
    sheet.current?.close();
    navigate('ReferrerScreen', { code, phone });
  };
  const typeInstead = () => {
    sheet.current?.close();
    enterCode();
  };

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar shadow={false} right={<SkipLink testIDScreen={ID} />} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Introduction />
      </ScrollView>
      <WFooter gap={8}>
        <Button
          label={t('find_referral_code.search')}
          accessibilityLabel="search"
          testIDScreen={ID}
          onPress={search}
        />
        <Button
          variation="tertiary"
          label={t('find_referral_code.enter_code')}
          accessibilityLabel="enter_code"
          testIDScreen={ID}
          onPress={enterCode}
        />
      </WFooter>
      <BottomSheet ref={sheet} snapPoints={isAllowed ? LIST_HEIGHT : undefined}>
        {isAllowed ? (
          <Referrers onChoose={handleSelectFriend} testIDScreen={ID} />
        ) : (
          <Refused onEnterCode={typeInstead} testIDScreen={ID} />
        )}
      </BottomSheet>
    </Box>
  );
};
