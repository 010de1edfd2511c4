import type { ComponentType } from 'react';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box, type BoxProps } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { RichText } from '../molecules/RichText';

export interface Note {
  icon: ComponentType<{ size?: number; color?: string }>;
  /** A text's key; what it encloses in `<bold>` tags is drawn bold. */
  content: string;
}

export interface NoteSectionProps extends BoxProps {
  label: string;
  rows: readonly Note[];
  testIDScreen?: string;
}

/** A card of notes, each an icon and a text. */
export const NoteSection = (props: NoteSectionProps) => {
  const { label, rows, accessibilityLabel = '', testIDScreen = '', ...card } = props;
  const section = `${testIDScreen}.note_section_${accessibilityLabel}`;
  return (
    <Box
      {...generateTestProps(`${section}_wrapper.box`)}
      paddingHorizontal={16}
      paddingVertical={12}
      backgroundColor={themeColors.wFSCardContainerBackground}
      borderRadius={12}
      {...card}
    >
      <Text testID={`${section}_label.text`} bold size={16} lineHeight={24}>
        {label}
      </Text>
      <Box {...generateTestProps(`${section}_rows_wrapper.box`)} marginTop={12}>
        {rows.map(({ icon: Icon, content }, index) => {
          const row = `${testIDScreen}.note_${accessibilityLabel}_${index}`;
          return (
            <Box
              key={index}
              {...generateTestProps(`${row}_container.box`)}
              flexDirection="row"
              marginTop={index ? 16 : 0}
            >
              <Box
                {...generateTestProps(`${row}_icon.box`)}
                width={32}
                height={32}
                borderRadius={8}
                marginRight={12}
                justifyContent="center"
                alignItems="center"
                backgroundColor={themeColors.iconOnSurfaceBackgroundColor}
              >
                <Icon size={14} color={themeColors.generalIconColor} />
              </Box>
              <RichText
                text={content}
                testID={`${row}_content.text`}
                boldTestID={`${row}_content_bold.text`}
                flex={1}
                color={themeColors.text70}
              />
            </Box>
          );
        })}
      </Box>
    </Box>
  );
};
