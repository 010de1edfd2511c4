import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { asLink, Box, Text, TouchArea } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { convertUrBoxNoteToString, readMarks } from '../../logic/notes';

const LINES = 3;
const LINE_HEIGHT = 22;

/** A marked text that is folded when it is long. */
const ExpandText = ({ content }: { content: string }) => {
  const { t } = useTranslation();
  const [isLong, setIsLong] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const isFolded = isLong && !isOpen;
  return (
    <>
      <Box
        onLayout={({ nativeEvent }) => {
          if (nativeEvent.layout.height > (LINES + 0.5) * LINE_HEIGHT) setIsLong(true);
        }}
      >
        <Text lineHeight={LINE_HEIGHT} numberOfLines={isFolded ? LINES : undefined}>
          {readMarks(content).map(({ text, isBold, isLink }, place) => (
            <Text
              key={place}
              bold={isBold || isLink}
              lineHeight={LINE_HEIGHT}
              color={isLink ? themeColors.primary100 : undefined}
              {...(isLink && { ...asLink, onPress: () => void openUrl(text) })}
            >
              {text}
            </Text>
          ))}
        </Text>
      </Box>
      {isLong ? (
        <TouchArea
          isOpen={isOpen}
          alignSelf="flex-start"
          accessibilityLabel="toggle-conditions"
          paddingVertical={8}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Text semiBold color={themeColors.primary100}>
            {t(isFolded ? 'expand_text.see_more' : 'expand_text.see_less')}
          </Text>
        </TouchArea>
      ) : null}
    </>
  );
};

/** Under which conditions a shop takes the voucher. */
export const Conditions = ({ note }: { note?: string | null }) => (
  <ExpandText content={convertUrBoxNoteToString(note)} />
);
