import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { navigate } from '@/core/navigation';
import { useStockInterests, type StockInterest } from '@/core/onboarding/catalogue';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fromCDN } from '@/core/utils';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { WTag } from '../controls/WTag';
import { RemotePicture } from '../info/RemotePicture';

const ICONS = '/static/mavelo-apps-v2/onboarding';

interface CategoryCardProps {
  label: string;
  /** The path of a drawing. */
  icon?: string;
  tag?: string;
  onPress: () => void;
  accessibility?: string;
  testIDScreen: string;
}

/** A list of stocks, or another way to find one. */
const CategoryCard = ({ label, icon, tag, onPress, accessibility = '', testIDScreen }: CategoryCardProps) => {
  const id = `${testIDScreen}.${accessibility}`;
  return (
    <TouchArea
      testID={`${id}_card_wrapper.touch_area`}
      label={label}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.primary5}
      onPress={onPress}
    >
      {icon ? <RemotePicture url={fromCDN(icon)} size={32} testID={`${id}_icon_wrapper.box`} /> : null}
      <Text semiBold flex={1} numberOfLines={2} testID={`${id}_label.text`}>
        {label}
      </Text>
      {tag ? <WTag label={tag} uppercase={false} /> : null}
      <CaretRightIcon size={16} color={themeColors.text40} />
    </TouchArea>
  );
};

interface StockInterestsProps {
  /** `name` as the customer reads it. */
  onChoose: (interest: { id: string; name: string }) => void;
  testIDScreen: string;
}

/** The ways to a first stock: lists that may interest the customer, analysts' advice, and a search. */
export const StockInterests = ({ onChoose, testIDScreen }: StockInterestsProps) => {
  const logEvent = useLogEvent();
  const { t, tx } = useTranslation();
  const interests = useStockInterests();

  const choose = ({ id, name }: StockInterest) => {
    if (!id) return;
    const label = name ? tx(name) : '';
    logEvent('select_onboarding_st_cat', { category_id: id, category_name: label });
    onChoose({ id, name: label });
  };

  return (
    <>
      {interests.map((interest) => (
        <CategoryCard
          key={interest.id ?? interest.name}
          label={interest.name ? tx(interest.name) : ''}
          icon={interest.icon}
          tag={interest.tag ? tx(interest.tag) : undefined}
          onPress={() => choose(interest)}
          accessibility={interest.name}
          testIDScreen={testIDScreen}
        />
      ))}
      <Text bold size={16} lineHeight={24} marginTop={8} numberOfLines={2}>
        {t('onboarding_stock_suggestion.you_can_refer')}
      </Text>
      <CategoryCard
        label={t('onboarding_stock_suggestion.recommended_by_experts')}
        icon={`${ICONS}/recommend.svg`}
        onPress={() => navigate('STRcmdList')}
        accessibility="recommended_by_experts"
        testIDScreen={testIDScreen}
      />
      <CategoryCard
        label={t('onboarding_stock_suggestion.find_stock_code')}
        icon={`${ICONS}/find.svg`}
        onPress={() =>
          navigate('STOnboardingStockListing', {
            shouldRedirectToStock: false,
            shouldFocusSearch: true,
            isFromOnboarding: true,
          })
        }
        accessibility="find_stock_code"
        testIDScreen={testIDScreen}
      />
    </>
  );
};
