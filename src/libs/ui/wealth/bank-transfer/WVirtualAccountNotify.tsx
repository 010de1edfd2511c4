import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { setIsSeenVirtualAccountNotify, store, useAppSelector } from '@/core/state';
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
  const { data } = useSubscriberDocument<Announcement>(DocumentPath.configs_virtual_account_notify);
  const isSeen = useAppSelector(({ appSetting }) => appSetting.isSeenVirtualAccountNotify);
  if (data.enabled !== true || isSeen) return null;
  return (
    <NotifyTemplate
      title={data.title}
      descriptions={data.descriptions}
      banner={data.banner ?? ''}
      ctaLabel={data.cta}
      onPressCTA={() => store.dispatch(setIsSeenVirtualAccountNotify(true))}
    />
  );
};
