import { ArrowRightIcon } from 'phosphor-react-native/src/icons/ArrowRight';
import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { CloseButton } from '../atoms/CloseButton';
import { TouchArea } from '../atoms/TouchArea';
import { WButton } from '../wealth/controls/WButton';
import { STText } from './STText';

export interface STWarningBoxProps {
  content: ReactNode;
  /** Only a box with a title can be closed and leads on. */
  title?: string;
  onClose?: () => void;
  /** Names the way on. */
  findOutLabel?: string;
  onFindOut?: () => void;
  /** The way on is a link, or a filled button. */
  variant?: 'text' | 'button';
  theme?: 'warning' | 'destructive';
}

const FindOut = ({ findOutLabel = '', onFindOut, variant = 'text' }: STWarningBoxProps) =>
  variant === 'text' ? (
    <TouchArea flexDirection="row" alignItems="center" justifyContent="flex-end" onPress={onFindOut}>
      <STText semiBold color={themeColors.primary100} marginRight={4}>
        {findOutLabel}
      </STText>
      <ArrowRightIcon size={16} weight="bold" color={themeColors.primary100} />
    </TouchArea>
  ) : (
    <WButton label={findOutLabel} alignSelf="flex-end" onPress={onFindOut} />
  );

/** A notice among the parts of a stock screen. */
export const STWarningBox = (props: STWarningBoxProps) => {
  const { content, title, onClose, findOutLabel, theme = 'warning' } = props;
  const isWarning = theme === 'warning';
  const Icon = isWarning ? BellIcon : WarningIcon;
  const accent = isWarning ? themeColors.warning100 : themeColors.destructive;
  const box = {
    flex: 1,
    padding: 16,
    borderRadius: 16,
    backgroundColor: isWarning ? themeColors.warning5 : themeColors.destructive5,
  };
  if (!title) {
    return (
      <Box {...box} flexDirection="row" gap={12}>
        <Icon size={20} weight="fill" color={accent} />
        <Box flex={1}>{typeof content === 'string' ? <STText>{content}</STText> : content}</Box>
      </Box>
    );
  }
  return (
    <Box {...box}>
      <Box flexDirection="row" alignItems="center" gap={8} marginBottom={8}>
        <Icon size={16} weight="fill" color={accent} />
        <STText bold lineHeight={20} flex={1}>
          {title}
        </STText>
        {onClose ? <CloseButton size={16} accessibilityLabel="close-warning-box" onPress={onClose} /> : null}
      </Box>
      <STText>{content}</STText>
      {findOutLabel ? (
        <Box marginTop={18}>
          <FindOut {...props} />
        </Box>
      ) : null}
    </Box>
  );
};
