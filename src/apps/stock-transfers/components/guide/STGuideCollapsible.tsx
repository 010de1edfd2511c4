import type { Icon } from 'phosphor-react-native';
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { useState } from 'react';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Carousel, Collapsible, HStack, STText } from '@/libs/ui';

export interface GuideStep {
  /** On the static-file server. */
  picture: string;
  label: TextKey;
  description?: TextKey;
}

interface STGuideCollapsibleProps {
  icon: Icon;
  title: string;
  description: string;
  steps: readonly GuideStep[];
  accessibilityLabel: string;
  defaultCollapsed?: boolean;
  note?: string;
}

const PICTURE = { width: 270, height: 360 };
const TITLE = { fontSize: 14, lineHeight: 22, marginTop: 12 };
const CONTENT = { fontSize: 12, lineHeight: 18, minHeight: 36 };

/** One way of moving assets, in pictures that follow the finger. */
export const STGuideCollapsible = (props: STGuideCollapsibleProps) => {
  const { icon: Picture, title, description, steps, accessibilityLabel, defaultCollapsed, note } = props;
  const { t } = useTranslation();
  // Newer pictures may stand at the same addresses tomorrow.
  const [openedAt] = useState(Date.now);
  const header = (isOpen: boolean) => (
    <HStack padding={16} borderRadius={16} gap={12} backgroundColor={themeColors.primary5}>
      <Picture size={18} color={themeColors.primary100} />
      <STText bold flex={1}>
        {title}
      </STText>
      <Box transform={[{ rotate: isOpen ? '180deg' : '0deg' }]}>
        <CaretDownIcon size={14} color={themeColors.text100} />
      </Box>
    </HStack>
  );
  const body = () => (
    <Box paddingTop={16} gap={12}>
      <STText textAlign="center" color={themeColors.text80}>
        {description}
      </STText>
      <Carousel
        loop={false}
        autoplay={false}
        height={470}
        itemImgStyle={PICTURE}
        itemTitleStyle={TITLE}
        itemContentStyle={CONTENT}
        testIDScreen={`guide_${accessibilityLabel}`}
      >
        {steps.map((step) => ({
          image: { uri: `${fromCDN(step.picture)}?v=${openedAt}` },
          title: t(step.label),
          content: step.description && t(step.description),
        }))}
      </Carousel>
      {note && (
        <STText size={12} lineHeight={18} color={themeColors.text60}>
          {note}
        </STText>
      )}
    </Box>
  );
  return (
    <Box>
      <Collapsible
        accessibilityLabel={accessibilityLabel}
        defaultOpen={!defaultCollapsed}
        duration={200}
        title={header}
        content={body}
      />
    </Box>
  );
};
