import { useState, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSending } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { BottomSheet, Box, Button, Text, TouchArea, type BottomSheetRef } from '@/libs/ui';
import { useUpdateGroup } from '../../api/changes';

const METHODS = ['extend_group', 'dismiss_group'] as const;

interface GSRolloverMethodBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  /** The group's choice so far. */
  method?: string | null;
  groupPid: string;
  onUpdateSuccess: (method: string) => void;
}

const Choice = ({ method, groupPid, onUpdateSuccess }: Omit<GSRolloverMethodBottomSheetProps, 'ref'>) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [chosen, choose] = useState(method);
  const updateGroup = useUpdateGroup();
  const [save, isSaving] = useSending(async () => {
    const { data, error } = await updateGroup({
      variables: { input: { groupPid, expectedRolloverMethod: chosen } },
    });
    if (chosen && data?.update_gs_group?.message === 'success') onUpdateSuccess(chosen);
    else showFailure(error);
  });
  return (
    <Box padding={24} paddingBottom={bottom + 16}>
      <Text bold size={18} lineHeight={26}>
        {t('rollover_method.header')}
      </Text>
      <Text marginTop={4} color={themeColors.text70}>
        {t('rollover_method.description')}
      </Text>
      {METHODS.map((one) => (
        <TouchArea
          isChosen={one === chosen}
          key={one}
          testID={`rollover_method.${one}.touch_area`}
          marginTop={12}
          padding={16}
          borderRadius={12}
          borderWidth={1}
          borderColor={one === chosen ? themeColors.primary100 : themeColors.transparent}
          backgroundColor={themeColors.bottomSheetCard}
          onPress={() => choose(one)}
        >
          <Text bold>{t(`rollover_method.${one}`)}</Text>
          <Text color={themeColors.text70}>{t(`rollover_method.${one}_description`)}</Text>
        </TouchArea>
      ))}
      <Button
        marginTop={20}
        label={t('common.confirm')}
        accessibilityLabel="confirm_rollover_method"
        disabled={!chosen}
        loading={isSaving}
        onPress={save}
      />
    </Box>
  );
};

/** What becomes of the group when its term ends. */
export const GSRolloverMethodBottomSheet = ({ ref, ...choice }: GSRolloverMethodBottomSheetProps) => (
  <BottomSheet ref={ref}>
    <Choice {...choice} />
  </BottomSheet>
);
