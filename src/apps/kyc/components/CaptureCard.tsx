import { KYCDocumentIcon } from '@/assets/icons/KYCDocumentIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Image, SCREEN_PADDING_HORIZONTAL, SCREEN_WIDTH, Text, TouchArea } from '@/libs/ui';

interface CaptureCardProps {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** The photo without a data prefix. */
  base64?: string;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

const width = SCREEN_WIDTH - 2 * SCREEN_PADDING_HORIZONTAL;
const card = { width, height: (width * 3) / 4, borderRadius: 16, overflow: 'hidden' } as const;

const Empty = ({ title }: Pick<CaptureCardProps, 'title'>) => {
  const { t } = useTranslation();
  return (
    <>
      <KYCDocumentIcon />
      <Text bold size={16} lineHeight={24} marginTop={12}>
        {title}
      </Text>
      <Text size={12} lineHeight={18} color={themeColors.text60}>
        {t('kyc.camera_screen.description')}
      </Text>
    </>
  );
};

/** One side of the document: where its photo is taken, then the photo. */
export const CaptureCard = (props: CaptureCardProps) => {
  const { title, onPress, disabled, base64, accessibilityLabel = '', testIDScreen = '' } = props;
  const id = `${testIDScreen}.${accessibilityLabel}`;
  const empty = {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: themeColors.primary100,
    backgroundColor: themeColors.primary5,
  } as const;
  return (
    <TouchArea
      testID={`${id}.touch_area`}
      label={title}
      spokenLabel={base64 ? title : undefined}
      disabled={disabled}
      alignItems="center"
      justifyContent="center"
      style={[card, base64 ? { backgroundColor: themeColors.black } : empty]}
      onPress={onPress}
    >
      {base64 ? (
        <Image
          testID={`${id}.image`}
          source={{ uri: `data:image/jpeg;base64,${base64}` }}
          resizeMode="contain"
          width={card.width}
          height={card.height}
        />
      ) : (
        <Empty title={title} />
      )}
    </TouchArea>
  );
};
