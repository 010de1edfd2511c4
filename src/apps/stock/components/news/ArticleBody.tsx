import { themeColors } from '@/core/theme';
import { WebView } from '@/platform/web-view';
import { Box, getWidth, RenderHTML, SCREEN_PADDING_HORIZONTAL, type HtmlElement } from '@/libs/ui';

const WIDTH = getWidth(100) - 2 * SCREEN_PADDING_HORIZONTAL;
const FONT = { fontFamily: 'Nunito-Regular' };

const CLASSES = {
  // The screen shows the title itself.
  pTitle: { display: 'none' },
  'img-content': { marginTop: 16, marginBottom: 16 },
  pHead: { ...FONT, fontWeight: '700' },
  pImgAuthor: { ...FONT, fontSize: 12, textAlign: 'center' },
  pCaption: { ...FONT, fontSize: 12, textAlign: 'center' },
} as const;

/** A page inside the article, for instance a video. */
const frame = ({ attributes }: HtmlElement, width: number) =>
  attributes.src?.startsWith('https://') ? (
    <Box width={width} height={width / 3} marginTop={20} borderRadius={8} overflow="hidden">
      <WebView
        source={{ uri: attributes.src }}
        scrollEnabled={false}
        allowsInlineMediaPlayback
        allowsFullscreenVideo
        androidLayerType="software"
      />
    </Box>
  ) : null;

const RENDERERS = { iframe: frame };

/** What an editor wrote, in the app's own letters and colours. */
export const ArticleBody = ({ html, onLinkPress }: { html: string; onLinkPress: (href: string) => void }) => {
  const text = { ...FONT, fontSize: 16, lineHeight: 26, color: themeColors.text100 };
  return (
    <RenderHTML
      source={{ html }}
      contentWidth={WIDTH}
      enableCSSInlineProcessing={false}
      baseStyle={text}
      tagsStyles={{ p: { ...text, marginBottom: 16 }, a: { ...text, color: themeColors.primary100 } }}
      classesStyles={CLASSES}
      renderers={RENDERERS}
      onLinkPress={onLinkPress}
    />
  );
};
