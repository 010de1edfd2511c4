import { DocumentPath, inLanguage, useSubscriberDocument } from '@/core/cloud';
import { setIsSeenVirtualAccountNotify, store, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { NotifyTemplate } from '../../templates/NotifyTemplate';

interface Announcement {
  enabled: boolean;
  title: string;
  descriptions: string[];
  /** A picture's address. */
  banner: string;
  cta: string;
}

/** Tells once that customers have accounts of their own to transfer to. */
export const WVirtualAccountNotify = () => {
  const { language } = useTranslation();
  const { data } = useSubscriberDocument<Announcement>(DocumentPath.configs_virtual_account_notify);
  const isSeen = useAppSelector(({ appSetting }) => appSetting.isSeenVirtualAccountNotify);
  if (data.enabled !== true || isSeen) return null;
  const { title, descriptions, banner = '', cta } = inLanguage(data, language);
  return (
    <NotifyTemplate
      title={title}
      descriptions={descriptions}
      banner={banner}
      ctaLabel={cta}
      onPressCTA={() => store.dispatch(setIsSeenVirtualAccountNotify(true))}
    />
  );
};
