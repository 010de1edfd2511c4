import { CircleIcon } from 'phosphor-react-native/src/icons/Circle';
import { RadioButtonIcon } from 'phosphor-react-native/src/icons/RadioButton';
import { themeColors } from '@/core/theme';
import { Text, TouchArea } from '@/libs/ui';

interface SelectItemProps<Value> {
  title: string;
  value: Value;
  onPress: (value: Value) => void;
  selected: boolean;
  /** The answer is given: the row shows whether it was right. */
  confirmed: boolean;
  correctAnswer?: Value;
}

const coloursOf = ({
  value,
  selected,
  confirmed,
  correctAnswer,
}: Omit<SelectItemProps<unknown>, 'onPress'>) => {
  if (confirmed && value === correctAnswer)
    return { ground: themeColors.positive10, border: themeColors.positive100, mark: themeColors.positive100 };
  if (confirmed && selected)
    return {
      ground: themeColors.destructive10,
      border: themeColors.destructive,
      mark: themeColors.destructive,
    };
  return {
    ground: themeColors.surfacePrimary,
    border: selected ? themeColors.primary100 : themeColors.breakLine,
    mark: selected ? themeColors.primary100 : themeColors.text40,
  };
};

/** One of the answers. */
export const SelectItem = <Value,>({ onPress, ...answer }: SelectItemProps<Value>) => {
  const { title, value, selected, confirmed } = answer;
  const { ground, border, mark } = coloursOf(answer);
  const Mark = selected ? RadioButtonIcon : CircleIcon;
  return (
    <TouchArea
      label={`select_${title}`}
      isChosen={selected}
      disabled={confirmed}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      marginTop={12}
      borderRadius={12}
      borderWidth={1}
      borderColor={border}
      backgroundColor={ground}
      onPress={() => onPress(value)}
    >
      <Mark size={24} weight={selected ? 'fill' : 'regular'} color={mark} />
      <Text bold size={16} lineHeight={24} numberOfLines={2} flex={1}>
        {title}
      </Text>
    </TouchArea>
  );
};
