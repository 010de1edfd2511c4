import { useRef, useState } from 'react';
import { LIMIT_TO_CREATE_WATCH_LIST } from '@/core/constants/stock';
import { useSending } from '@/core/hooks';
import { useWatchList } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Alert, STButton, STOutlinedInput, STText, MessageText } from '@/libs/ui';

const MAX_NAME_LENGTH = 250;
const NAME_IS_TAKEN = 'watch_list_category_name_is_already_exists';

export interface STCreateWatchListPopupProps {
  visible: boolean;
  /** The list that is renamed; without it a new one is created. */
  watchListId?: string;
  defaultValue?: string;
  customTitle?: string;
  customCTATitle?: string;
  /** For the analytics. */
  fromScreen: string;
  onClose: () => void;
  onCreatedWatchList: (list: { id: string; name: string }) => void;
}

/** Creates a list. After a lost answer it may be there already: a new one is known by having no stocks. */
const useCreating = () => {
  const { createWatchListCategory, getWatchListCategories } = useWatchList();
  const unanswered = useRef('');

  const findNew = async (name: string) => {
    const variables = { limit: LIMIT_TO_CREATE_WATCH_LIST, skip: 0 };
    const { data } = await getWatchListCategories({ variables });
    const lists = data?.watch_list_categories?.categories;
    return lists?.find((list) => list.name === name && !list.stocks?.length)?.id;
  };

  return async (name: string) => {
    const answer = await createWatchListCategory({ name }).catch(() => undefined);
    const created = answer?.data?.create_watch_list_category;
    if (!created) unanswered.current = name;
    const isUnclear = !created || created.error_message === NAME_IS_TAKEN;
    const id = isUnclear && unanswered.current === name ? await findNew(name) : undefined;
    if (id) return { status: 'success', error_message: null, id };
    return created && { ...created, id: created.category?.id ?? '' };
  };
};

/** Saves a name, or tells why that did not work. */
const useSaving = ({ watchListId, fromScreen, ...on }: STCreateWatchListPopupProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { updateWatchListCategory } = useWatchList();
  const create = useCreating();
  const [error, setError] = useState('');

  const send = async (name: string) => {
    if (!watchListId) return create(name);
    const { data } = await updateWatchListCategory({ variables: { watch_list_id: watchListId, name } });
    return { ...data?.update_watch_list_category, id: watchListId };
  };

  const [save, isSaving] = useSending(async (typed: string) => {
    const name = typed.trim();
    if (name.length > MAX_NAME_LENGTH) return setError(t('stock.watch_list.max_name_length'));
    const answer = await send(name).catch(() => undefined);
    if (!answer) return setError(t('error_toast.no_answer'));
    if (answer.status !== 'success') {
      const isTaken = answer.error_message === NAME_IS_TAKEN;
      return setError(t(`stock.watch_list.${isTaken ? 'name_existed' : 'error_created'}`));
    }
    if (!watchListId)
      logEvent('stock_success_create_new_watchlist', {
        watchlist_id: answer.id,
        watchlist_name: name,
        from_screen: fromScreen,
      });
    // Whoever has left the screen meanwhile isn't called away.
    return () => {
      on.onClose();
      on.onCreatedWatchList({ id: answer.id, name });
    };
  });
  /** Without an answer the same name can be sent again. */
  const isRefused = !!error && error !== t('error_toast.no_answer');
  return { save, isSaving, error, isRefused, clearError: () => setError('') };
};

const Form = (props: STCreateWatchListPopupProps) => {
  const { defaultValue = '', customTitle, customCTATitle, onClose } = props;
  const { t } = useTranslation();
  const [name, setName] = useState(defaultValue);
  const { save, isSaving, error, isRefused, clearError } = useSaving(props);
  return (
    <Alert visible onRequestClose={onClose}>
      <STText bold size={18} lineHeight={26} marginBottom={16}>
        {customTitle ?? t('stock.watch_list.create_new_watch_list')}
      </STText>
      <STOutlinedInput
        autoFocus
        accessibilityLabel="watch-list-name"
        placeholder={t('stock.watch_list.watch_list_name')}
        value={name}
        borderColor={error ? themeColors.destructive : undefined}
        onChangeText={(typed) => {
          clearError();
          setName(typed);
        }}
      />
      {error ? (
        <MessageText size={12} lineHeight={16} marginTop={8}>
          {error}
        </MessageText>
      ) : null}
      <STButton
        marginTop={24}
        title={customCTATitle ?? t('stock.watch_list.done_label')}
        accessibilityLabel="save-watch-list"
        disabled={!name.trim() || isRefused}
        loading={isSaving}
        onPress={() => void save(name)}
      />
      <STButton
        variation="tertiary"
        marginTop={8}
        title={t('stock.watch_list.cancel_label')}
        accessibilityLabel="cancel-watch-list"
        onPress={onClose}
      />
    </Alert>
  );
};

/** Asks for the name of a new watch list, or another name for one. */
export const STCreateWatchListPopup = (props: STCreateWatchListPopupProps) =>
  props.visible ? <Form {...props} /> : null;
