import type { Icon } from 'phosphor-react-native';
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ChatsCircleIcon } from 'phosphor-react-native/src/icons/ChatsCircle';
import { FileTextIcon } from 'phosphor-react-native/src/icons/FileText';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, STText, TouchArea } from '@/libs/ui';

interface Guides {
  mavelo_faq_url: string;
  rodizo_faq_url: string;
}

const ROWS: { id: string; url: keyof Guides; label: TextKey; icon: Icon }[] = [
  { id: 'faq_mavelo', url: 'mavelo_faq_url', label: 'common.regular_question', icon: ChatsCircleIcon },
  { id: 'faq_rodizo', url: 'rodizo_faq_url', label: 'common.guidance_to_trade_rodizo', icon: FileTextIcon },
];

/** Where a customer finds help with stocks. */
export const STFAQs = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<Guides>(DocumentPath.configs_stock_rodizo);
  const rows = ROWS.filter(({ url }) => data[url]);
  if (!rows.length) return null;
  return (
    <Box gap={12}>
      <STText bold size={16} lineHeight={24}>
        {t('common.support_and_guidance')}
      </STText>
      {rows.map(({ id, url, label, icon: RowIcon }) => (
        <TouchArea
          key={id}
          accessibilityLabel={id}
          flexDirection="row"
          alignItems="center"
          gap={12}
          padding={12}
          borderRadius={16}
          backgroundColor={themeColors.surfacePrimary}
          onPress={() => navigate('WebViewScreen', { url: data[url] ?? '', title: t(label) })}
        >
          <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.background700}>
            <RowIcon size={20} color={themeColors.primary100} />
          </Center>
          <STText semiBold flex={1}>
            {t(label)}
          </STText>
          <CaretRightIcon size={16} color={themeColors.text60} />
        </TouchArea>
      ))}
    </Box>
  );
};
