import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { fromCDN } from '@/core/utils';
import { Image, TouchArea } from '@/libs/ui';

interface Banner {
  is_enabled: boolean;
  content: { banner_url?: string; product_id?: string };
}

/** The offer of the day in the header's corner. */
export const TopBanner = ({ onAskForKyc }: { onAskForKyc: () => void }) => {
  const { top } = useSafeAreaInsets();
  const { data } = useQueryDocument<Banner>(DocumentPath.saving_portfolio_top_banner);
  const { banner_url, product_id: productPid } = data.content ?? {};
  if (!data.is_enabled || !banner_url) return null;

  const open = () => {
    if (store.getState().kyc.needReKyc?.isForceUpdate) return onAskForKyc();
    if (!productPid) return undefined;
    return navigate('TSSavingInputScreen', { quickFlow: false, source: 'saving_portfolio', productPid });
  };
  return (
    <TouchArea
      accessibilityLabel="saving-portfolio-top-banner"
      spokenLabel={t('common.promotion')}
      position="absolute"
      top={top}
      right={0}
      onPress={open}
    >
      <Image source={{ uri: fromCDN(banner_url) }} width={70} height={80} resizeMode="contain" useFastImage />
    </TouchArea>
  );
};
