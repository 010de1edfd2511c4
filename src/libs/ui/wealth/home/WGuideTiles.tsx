import type { Icon } from 'phosphor-react-native';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

export interface WGuideTilesProps {
  title: string;
  guides: { title: string; icon?: Icon; testID?: string; accessibilityLabel?: string; open: () => unknown }[];
}

/** The ways to what explains a product, two in a row. */
export const WGuideTiles = ({ title: heading, guides }: WGuideTilesProps) => (
  <Box>
    <Text bold size={16} lineHeight={24}>
      {heading}
    </Text>
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between">
      {guides.map(({ title, icon: Glyph, open, ...ids }) => (
        <TouchArea
          key={title}
          label="User guide"
          {...ids}
          width="48%"
          height={72}
          marginTop={12}
          paddingLeft={12}
          paddingRight={8}
          flexDirection="row"
          alignItems="center"
          borderRadius={16}
          backgroundColor={themeColors.supportItemBackgroundColor}
          onPress={open}
        >
          {Glyph ? <Glyph size={24} color={themeColors.primary100} /> : null}
          <Text semiBold flex={1} marginLeft={8} numberOfLines={3}>
            {title}
          </Text>
        </TouchArea>
      ))}
    </Box>
  </Box>
);
