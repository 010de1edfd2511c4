import { MapPinIcon } from 'phosphor-react-native/src/icons/MapPin';
import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text, WEmpty, WTextInput } from '@/libs/ui';
import type { GiftDetail } from '../../api/gifts';
import { findStore, readStores } from '../../logic/stores';

const ID = 'tier_gift_stores_tab';

/** Where the voucher is taken. */
export const GiftStoresTab = ({ gift }: { gift: GiftDetail }) => {
  const { t } = useTranslation();
  const [keyword, setKeyword] = useState('');
  const all = readStores(gift.office);
  const stores = keyword ? findStore(keyword, all) : all;
  return (
    <Box gap={12}>
      <WTextInput
        value={keyword}
        onChangeText={setKeyword}
        placeholder={t('tier_gift_detail.find_store_by_name')}
        accessibilityLabel="enter_store_name"
        testID={`${ID}.store.text_input`}
      />
      {stores.map(({ address }, place) => (
        <HStack justifyContent="flex-start" key={place} gap={12} alignItems="center" paddingVertical={8}>
          <MapPinIcon size={20} color={themeColors.primary100} />
          <Text flex={1}>{address}</Text>
        </HStack>
      ))}
      {stores.length ? null : <WEmpty message={t('tier_gift_detail.no_store')} testIDScreen={ID} />}
    </Box>
  );
};
