import { useTranslation } from '@/core/texts';
import { WListState, type WListStateProps } from '../wealth/info/WListState';

/** Above the facts of an order, when those of its fund could not be read. */
export const UnreadFund = (props: Pick<WListStateProps, 'state' | 'onRetry' | 'testIDScreen'>) => {
  const { t } = useTranslation();
  return props.state === 'failed' ? (
    <WListState {...props} what={t('mf_detail.fund')} marginBottom={20} />
  ) : null;
};
