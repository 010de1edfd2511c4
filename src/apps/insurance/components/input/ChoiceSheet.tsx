import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import type { Ref } from 'react';
import type { ExtraMetadata } from '@/core/state/slices/insurance';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import {
  BottomSheet,
  BottomSheetScrollView,
  HStack,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WListState,
  WPlaceholderRows,
  type BottomSheetRef,
} from '@/libs/ui';

interface ChoiceSheetProps {
  ref?: Ref<BottomSheetRef>;
  title: string;
  choices: { data?: readonly ExtraMetadata[]; state: ReadState; retry: () => void };
  chosen?: ExtraMetadata;
  onSelect: (choice: ExtraMetadata) => void;
}

const HALF = ['50%'];

/** The choices of one kind, half a screen high. */
export const ChoiceSheet = ({ ref, title, choices, chosen, onSelect }: ChoiceSheetProps) => {
  const { t } = useTranslation();
  return (
    <BottomSheet ref={ref} snapPoints={HALF}>
      <BottomSheetScrollView
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 32 }}
      >
        <Text bold size={18} lineHeight={26} marginBottom={8}>
          {title}
        </Text>
        {choices.data?.length ? (
          choices.data.map((choice) => (
            <TouchArea
              key={choice.id}
              isChosen={choice.id === chosen?.id}
              tapId={choice.name ?? ''}
              testID={`insurance-choice.${choice.id}`}
              hitSlop={{}}
              onPress={() => onSelect(choice)}
            >
              <HStack paddingVertical={14} borderBottomWidth={1} borderBottomColor={themeColors.breakLine}>
                <Text semiBold={choice.id === chosen?.id}>{choice.name}</Text>
                {choice.id === chosen?.id ? <CheckIcon size={18} color={themeColors.primary100} /> : null}
              </HStack>
            </TouchArea>
          ))
        ) : (
          <WListState
            state={choices.state}
            what={t('insurance.information_input.choices')}
            onRetry={choices.retry}
            placeholder={<WPlaceholderRows hasPictures={false} />}
            testIDScreen="insurance-choices"
          />
        )}
      </BottomSheetScrollView>
    </BottomSheet>
  );
};
