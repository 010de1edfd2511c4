import { SquareChecked } from '@/assets/icons/SquareChecked';
import { MAVELO_WEBPAGE_URL } from '@/core/constants';
import { navigate } from '@/core/navigation';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea, TextLink } from '@/libs/ui';

const POLICY = `${MAVELO_WEBPAGE_URL}/ho-tro/dau-tu/chinh-sach-bao-mat/`;
const TERMS = `${MAVELO_WEBPAGE_URL}/ho-tro/dau-tu/dieu-khoan-su-dung/`;

const BoxMark = ({ isChecked }: { isChecked: boolean }) =>
  isChecked ? (
    <SquareChecked width={22} height={22} color={themeColors.primary100} />
  ) : (
    <Box
      width={18}
      height={18}
      margin={2}
      borderRadius={4}
      borderWidth={1.5}
      borderColor={themeColors.text40}
    />
  );

const PageLink = ({ url, title, children }: { url: string; title: string; children?: string }) => (
  <TextLink
    style={{ textDecorationLine: 'underline' }}
    onPress={() => navigate('WebViewScreen', { url, title })}
  >
    {children}
  </TextLink>
);

export interface ConsentProps {
  isGiven: boolean;
  onToggle: () => void;
}

/** What a customer agrees to. Its text opens the pages that it names and does not tick the box. */
export const Consent = ({ isGiven, onToggle }: ConsentProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" marginTop={24}>
      <TouchArea
        isTicked={isGiven}
        label="select-watch-list-item"
        spokenLabel={t('sign_up_input_phone.agree')}
        testID="select-watch-list-item"
        onPress={onToggle}
      >
        <BoxMark isChecked={isGiven} />
      </TouchArea>
      <Text flex={1} marginLeft={12} color={themeColors.text80}>
        <Trans
          i18nKey="sign_up_input_phone.agree_by_age_term_and_condition"
          components={{
            bold: <Text semiBold color={themeColors.text100} />,
            underlineA: <PageLink url={POLICY} title={t('sign_up_input_phone.policy_title')} />,
            underlineB: <PageLink url={TERMS} title={t('sign_up_input_phone.term_title')} />,
          }}
        />
      </Text>
    </Box>
  );
};
