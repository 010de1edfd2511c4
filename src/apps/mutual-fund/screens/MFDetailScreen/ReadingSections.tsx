// What can be read about a fund: its fees, texts, documents and articles.
import type { Icon } from 'phosphor-react-native';
import { FileTextIcon } from 'phosphor-react-native/src/icons/FileText';
import { NewspaperIcon } from 'phosphor-react-native/src/icons/Newspaper';
import { memo } from 'react';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  CollapsibleSection,
  RenderHTML,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  SCREEN_WIDTH,
  Text,
  TouchArea,
  WMFFeeTable,
} from '@/libs/ui';
import type { FundPage } from '../../api/funds';

const ID = 'mf_detail_screen';
const WIDTH = SCREEN_WIDTH - 2 * SCREEN_PADDING_HORIZONTAL;

export const FeeSection = ({ mf }: { mf: FundPage }) => {
  const { t } = useTranslation();
  return (
    <CollapsibleSection defaultOpen title={t('mf_detail.fee_section_title')} accessibilityLabel="fee_sell">
      <Box
        padding={12}
        marginBottom={12}
        borderRadius={12}
        backgroundColor={themeColors.warningBoxBackgroundColor}
      >
        <RichText text="mf_detail.fee_section_note" />
      </Box>
      <WMFFeeTable buy_fee_rate={mf.buy_fee_rate} sell_fee_rate={mf.sell_fee_rate} testIDScreen={ID} />
    </CollapsibleSection>
  );
};

const Nothing = () => {
  const { t } = useTranslation();
  return <Text color={themeColors.text60}>{t('mf_detail.empty_section')}</Text>;
};

interface HTMLSectionProps {
  title: string;
  accessibilityLabel: string;
  content?: string | null;
}

export const HTMLSection = memo(({ content, ...section }: HTMLSectionProps) => (
  <CollapsibleSection {...section}>
    {content ? <RenderHTML source={{ html: content }} contentWidth={WIDTH} /> : <Nothing />}
  </CollapsibleSection>
));

interface LinkRowProps {
  icon: Icon;
  title: string;
  testID: string;
  extraLogParams: Record<string, string>;
  onPress: () => void;
}

const LinkRow = ({ icon: Icon, title, ...area }: LinkRowProps) => (
  <TouchArea label={title} flexDirection="row" alignItems="center" gap={12} paddingVertical={8} {...area}>
    <Icon size={24} color={themeColors.primary100} />
    <Text flex={1} numberOfLines={3}>
      {title}
    </Text>
  </TouchArea>
);

export const DocumentSection = ({ mf }: { mf: FundPage }) => {
  const { t } = useTranslation();
  return (
    <CollapsibleSection
      defaultOpen
      title={t('mf_detail.document_section_title')}
      accessibilityLabel="mf_document"
    >
      {mf.documents?.length ? null : <Nothing />}
      {mf.documents?.map(({ title, url }) => (
        <LinkRow
          key={url}
          icon={FileTextIcon}
          title={title ?? ''}
          testID={`${ID}.document.touch_area`}
          extraLogParams={{ 'document-code': title ?? '' }}
          onPress={() =>
            navigate('PDFViewerScreen', { title: title ?? '', uri: url ?? '', filename: title ?? '' })
          }
        />
      ))}
    </CollapsibleSection>
  );
};

export const ArticleSection = ({ mf }: { mf: FundPage }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const open = (title: string, url: string) => {
    logEvent('view_related_article', { link: url, title, product_name: mf.name ?? '', product_id: mf.id });
    navigate('WebViewScreen', { url, title });
  };
  return (
    <CollapsibleSection
      defaultOpen
      title={t('mf_detail.article_section_title')}
      accessibilityLabel="article_collapse"
    >
      {mf.related_articles?.length ? null : <Nothing />}
      {mf.related_articles?.map(({ title, url }) => (
        <LinkRow
          key={url}
          icon={NewspaperIcon}
          title={title ?? ''}
          testID={`${ID}.article.touch_area`}
          extraLogParams={{ 'article-code': url ?? '' }}
          onPress={() => open(title ?? '', url ?? '')}
        />
      ))}
    </CollapsibleSection>
  );
};
