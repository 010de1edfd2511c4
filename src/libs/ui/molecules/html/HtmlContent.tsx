/*
 * Turns a string of HTML into React Native views and texts. The parsed tree goes through functions
 * that call one another: drawFlow splits an element's children into blocks and lines of text,
 * drawBlock and drawItem draw the blocks and come back to drawFlow for what they hold, and
 * drawInline nests the texts of a line. Style goes down as an argument, since a View hands no text
 * style to its children; each level lays its own over what it inherited.
 */
import { Fragment, useMemo, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type TextStyle } from 'react-native';
import { themeColors } from '@/core/theme';
import { openUrl } from '@/platform/open-url';
import { asLink } from '../../atoms/TextLink';
import { flowOf } from './flow';
import { HtmlImage } from './HtmlImage';
import { parseHtml, type HtmlElement, type HtmlNode } from './parseHtml';
import { splitStyle, styleOf, withFace, type HtmlStyles } from './styles';

export type HtmlRenderer = (element: HtmlElement, contentWidth: number) => ReactNode;

export interface HtmlContentProps extends HtmlStyles {
  source: { html: string };
  /** The width that pictures may take. */
  contentWidth: number;
  /** What all texts take on. */
  baseStyle?: TextStyle;
  ignoredDomTags?: readonly string[];
  /** Drawings by tag, each a block of its own, in place of the usual ones. */
  renderers?: Readonly<Record<string, HtmlRenderer>>;
  /** A press on a link opens it, unless this is given. */
  onLinkPress?: (href: string) => void;
}

const openLink = (href: string) => {
  // A press on an href with another scheme, or with none such as a relative path, does nothing
  // here. An onLinkPress from the owner replaces this test along with the opening, so it gets such
  // hrefs too.
  if (/^(https?|mailto|tel):/i.test(href)) void openUrl(href);
};

/** Draws one piece of HTML; its methods hand the texts' style down from element to element. */
const drawWith = (props: HtmlContentProps) => {
  const { contentWidth, ignoredDomTags = [], renderers = {}, onLinkPress = openLink } = props;
  // Own keys only: a tag named `constructor` would otherwise be found on the object's prototype
  // and be taken for a renderer.
  const isOwnBlock = (tag: string) => Object.hasOwn(renderers, tag);
  const isHidden = (element: HtmlElement, style: TextStyle) =>
    style.display === 'none' || ignoredDomTags.includes(element.tag);

  const drawInline = (nodes: readonly HtmlNode[], inherited: TextStyle): ReactNode =>
    nodes.map((node, index) => {
      if (typeof node === 'string') return node;
      if (node.tag === 'br') return '\n';
      const style = styleOf(node, props);
      if (isHidden(node, style)) return null;
      // The style isn't split as it is in drawBlock: whatever an inline element sets, a background
      // colour too, goes on to the texts inside it.
      const text = { ...inherited, ...style };
      const { href } = node.attributes;
      // Without an href this is false, undefined or an empty string, each of which spreads to
      // nothing, so such an `a` takes no press.
      const link = node.tag === 'a' && href && { onPress: () => onLinkPress(href), ...asLink };
      return (
        <Text key={index} style={withFace(text)} {...link}>
          {drawInline(node.children, text)}
        </Text>
      );
    });

  const drawFlow = (element: HtmlElement, inherited: TextStyle): ReactNode =>
    flowOf(element.children, isOwnBlock).map((part, index) =>
      Array.isArray(part) ? (
        <Text key={index} allowFontScaling={false} style={withFace(inherited)}>
          {drawInline(part, inherited)}
        </Text>
      ) : (
        <Fragment key={index}>{drawBlock(part, inherited, element)}</Fragment>
      ),
    );

  const drawItem = (item: HtmlElement, list: HtmlElement, text: TextStyle) => {
    // Text and other elements in the list don't count, so in `<ol> <li>a</li> <li>b</li></ol>` the
    // second item is found at index 1 and gets `2.`. The search goes by identity and works because
    // flowOf passes blocks on uncopied.
    const number =
      list.children.filter((node) => typeof node !== 'string' && node.tag === 'li').indexOf(item) + 1;
    return (
      <View style={styles.item}>
        <Text allowFontScaling={false} style={[withFace(text), styles.marker]}>
          {list.tag === 'ol' ? `${number}.` : '•'}
        </Text>
        <View style={styles.rest}>{drawFlow(item, text)}</View>
      </View>
    );
  };

  const drawBlock = (element: HtmlElement, inherited: TextStyle, holder: HtmlElement): ReactNode => {
    const style = styleOf(element, props);
    // Hiding comes before the renderers, so an ignored tag isn't drawn even if it has one.
    if (isHidden(element, style)) return null;
    if (isOwnBlock(element.tag)) return renderers[element.tag]?.(element, contentWidth);

    const { text, box } = splitStyle(style);
    const texts = { ...inherited, ...text };
    // A function, so that the cases that draw no children this way, such as `img` and `li`, don't
    // do the work for nothing.
    const content = () => drawFlow(element, texts);
    const { href } = element.attributes;
    switch (element.tag) {
      case 'a':
        // A link gets here when there is a block somewhere inside it; its whole box then takes the
        // press. Links within a line are drawn by drawInline.
        return href ? (
          <Pressable role="link" style={box} onPress={() => onLinkPress(href)}>
            {content()}
          </Pressable>
        ) : (
          <View style={box}>{content()}</View>
        );
      case 'img':
        return <HtmlImage element={element} contentWidth={contentWidth} />;
      case 'hr':
        return <View style={[styles.line, { backgroundColor: themeColors.breakLine }]} />;
      // An iframe shows only through a renderer of the owner's, which has had its turn above.
      case 'iframe':
        return null;
      case 'li':
        return drawItem(element, holder, texts);
      case 'tr':
        return <View style={[styles.row, { borderColor: themeColors.breakLine }, box]}>{content()}</View>;
      case 'td':
      case 'th':
        // A cell with `colspan="2"` takes twice the share of the row; a missing, zero or
        // unreadable value counts as 1.
        return (
          <View style={[styles.cell, { flex: Number(element.attributes.colspan) || 1 }, box]}>
            {content()}
          </View>
        );
      default:
        return (
          <View role={/^h[1-6]$/.test(element.tag) ? 'heading' : undefined} style={box}>
            {content()}
          </View>
        );
    }
  };
  return drawFlow;
};

export const HtmlContent = (props: HtmlContentProps) => {
  const { html } = props.source;
  const body = useMemo(() => parseHtml(html), [html]);
  const { text, box } = splitStyle(styleOf(body, props));
  // From weakest to strongest: the defaults, the owner's baseStyle, and last what the styles say
  // for `body`, the tag of the parsed root.
  const base = { ...styles.base, color: themeColors.text100, ...props.baseStyle, ...text };
  return <View style={box}>{drawWith(props)(body, base)}</View>;
};

const styles = StyleSheet.create({
  base: { fontFamily: 'Nunito-Regular', fontSize: 14, lineHeight: 22 },
  item: { flexDirection: 'row', marginBottom: 4 },
  marker: { width: 22 },
  rest: { flex: 1 },
  line: { height: 1, marginVertical: 12 },
  row: { flexDirection: 'row', borderBottomWidth: 1 },
  cell: { paddingVertical: 8, paddingRight: 8 },
});
