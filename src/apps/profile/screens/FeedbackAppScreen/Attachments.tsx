/*
 * Draws the chosen files as a wrapping grid, three tiles to a row, with one error line for the
 * whole set and a button for adding more. It keeps no state of its own: the list comes in through
 * props, presses go back to the owner through the callbacks, and the owner's new list redraws the
 * grid. A file is judged by faultOf once for its own tile and once for the shared line, so both
 * follow from the same list.
 */
import { FilmStripIcon } from 'phosphor-react-native/src/icons/FilmStrip';
import { FolderSimpleIcon } from 'phosphor-react-native/src/icons/FolderSimple';
import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { XIcon } from 'phosphor-react-native/src/icons/X';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Box, Button, Center, Image, Text, TouchArea, MessageText } from '@/libs/ui';
import { VideoPreview } from '@/platform/video-preview';
import { faultOf, isVideo, MAX_ATTACHMENTS, type Attachment } from '../../logic/attachments';

/**
 * Keyed by what faultOf gives back: the tile text stands inside the small square, the line text
 * under the grid. A new kind of fault needs an entry here and a place in the order that
 * Attachments searches.
 */
const FAULTS = {
  size: {
    tile: 'feedback_app.attachments_upload_failed',
    line: 'feedback_app.attachments_error',
  },
  type: {
    tile: 'feedback_app.attachments_wrong_filetype',
    line: 'feedback_app.attachments_unsupport',
  },
} as const;

const Preview = ({ file }: { file: Attachment }) => {
  const { t } = useTranslation();
  const fault = faultOf(file);
  // This comes before the choice between picture and video, so a faulty file is never handed to
  // either preview.
  if (fault) {
    return (
      <Center flex={1} padding={8} borderRadius={12} borderWidth={1} borderColor={themeColors.destructive}>
        <WarningIcon size={20} color={themeColors.destructive} />
        <Text size={10} lineHeight={14} textAlign="center" color={themeColors.destructiveText}>
          {t(FAULTS[fault].tile)}
        </Text>
      </Center>
    );
  }
  return isVideo(file) ? (
    <VideoPreview uri={file.uri} style={styles.preview}>
      <Center flex={1} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
        <FilmStripIcon size={32} color={themeColors.text60} />
      </Center>
    </VideoPreview>
  ) : (
    <Image source={{ uri: file.uri }} resizeMode="cover" style={styles.preview} />
  );
};

interface AttachmentsProps {
  files: readonly Attachment[];
  onAdd: () => void;
  /**
   * The uri stands for the file: it is also the key of its tile, so two entries with the same uri
   * would clash in the grid.
   */
  onRemove: (uri: string) => void;
  testIDScreen: string;
}

/** The pictures and videos that go with the feedback. */
export const Attachments = ({ files, onAdd, onRemove, testIDScreen }: AttachmentsProps) => {
  const { t } = useTranslation();
  const faults = files.map(faultOf);
  // One line serves all files, and size goes before type: with faults of type, none and size, the
  // search tries size first and shows that text, although the type fault stands earlier in the
  // list.
  const fault = (['size', 'type'] as const).find((kind) => faults.includes(kind));
  // Faulty files take up places too, so a customer with a full list has to remove one before the
  // button works again.
  const isFull = files.length >= MAX_ATTACHMENTS;
  const colour = isFull ? themeColors.text40 : themeColors.primary100;
  return (
    <Box gap={8}>
      <Text bold>{t('feedback_app.attachments')}</Text>
      <Text size={12} lineHeight={18} color={themeColors.text60}>
        {t('feedback_app.attachments_note')}
      </Text>
      {files.length > 0 ? (
        <Box flexDirection="row" flexWrap="wrap" marginHorizontal={-4}>
          {files.map((file) => (
            <Box key={file.uri} width="33.33%" height={88} padding={4}>
              <Preview file={file} />
              <TouchArea
                testID={`${testIDScreen}.remove_attachment.touch_area`}
                tapId="remove_attachment"
                spokenLabel={t('common.delete')}
                style={styles.remove}
                onPress={() => onRemove(file.uri)}
              >
                <XIcon size={12} weight="bold" color={colorSet.white} />
              </TouchArea>
            </Box>
          ))}
        </Box>
      ) : null}
      {fault ? (
        <MessageText size={12} lineHeight={18}>
          {t(FAULTS[fault].line)}
        </MessageText>
      ) : null}
      <Button
        variation="secondary"
        leftLabel={<FolderSimpleIcon size={20} color={colour} />}
        label={t('feedback_app.choose_file')}
        accessibilityLabel="choose_feedback_file"
        disabled={isFull}
        onPress={onAdd}
        testIDScreen={testIDScreen}
      />
    </Box>
  );
};

const styles = StyleSheet.create({
  preview: { flex: 1, borderRadius: 12, overflow: 'hidden' },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorSet.mono80,
  },
});
