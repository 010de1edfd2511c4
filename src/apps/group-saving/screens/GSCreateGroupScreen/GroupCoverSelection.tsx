import { UploadSimpleIcon } from 'phosphor-react-native/src/icons/UploadSimple';
import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  getWidth,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Section,
  Text,
  TouchArea,
  WPlaceholder,
} from '@/libs/ui';
import type { useCovers } from './useCovers';

const WIDTH = getWidth(40);

const CoverPlaceholder = () => (
  <Box margin={4}>
    <WPlaceholder width={WIDTH} height={(WIDTH * 9) / 16} radius={10} />
  </Box>
);

interface GroupCoverSelectionProps extends ReturnType<typeof useCovers> {
  testIDScreen: string;
}

/** The group's picture: one of those offered, or the customer's own. */
export const GroupCoverSelection = ({
  covers,
  cover,
  choose,
  isLoading,
  ...selection
}: GroupCoverSelectionProps) => {
  const { t } = useTranslation();
  const { upload, isUploading, testIDScreen } = selection;
  return (
    <Section
      title={t('group_cover_selection.cover')}
      right={
        <TouchArea
          testID={`${testIDScreen}.upload_cover.touch_area`}
          flexDirection="row"
          alignItems="center"
          gap={6}
          isBusy={isUploading}
          onPress={upload}
        >
          {isUploading ? (
            <ActivityIndicator size="small" color={themeColors.primary100} />
          ) : (
            <UploadSimpleIcon size={16} color={themeColors.primary100} />
          )}
          <Text semiBold color={themeColors.primary100}>
            {t('group_cover_selection.upload_photo')}
          </Text>
        </TouchArea>
      }
    >
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -SCREEN_PADDING_HORIZONTAL }}
        contentContainerStyle={{ gap: 12, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
      >
        {isLoading ? [0, 1, 2].map((place) => <CoverPlaceholder key={place} />) : null}
        {(isLoading ? [] : covers).map(({ id, image_url }) => (
          <TouchArea
            key={id}
            testID={`${testIDScreen}.cover_${id}.touch_area`}
            spokenLabel={t('group_cover_selection.cover')}
            isChosen={image_url === cover}
            borderRadius={14}
            borderWidth={2}
            borderColor={image_url === cover ? themeColors.primary100 : themeColors.transparent}
            padding={2}
            onPress={() => choose(image_url)}
          >
            <Image
              source={{ uri: image_url }}
              useFastImage
              width={WIDTH}
              aspectRatio={16 / 9}
              borderRadius={10}
              resizeMode="cover"
              backgroundColor={themeColors.primary10}
            />
          </TouchArea>
        ))}
      </ScrollView>
    </Section>
  );
};
