/*
 * Checks HTML in two stages: parseHtml by the shape of its tree, and HtmlContent by the texts,
 * styles and presses on the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import { HtmlContent, type HtmlContentProps } from './HtmlContent';
import { parseHtml, type HtmlNode } from './parseHtml';

/**
 * Writes a tree on one line, children in brackets and parted by spaces; an element without any
 * ends up as `br()`.
 */
const outline = (node: HtmlNode): string =>
  typeof node === 'string' ? node : `${node.tag}(${node.children.map(outline).join(' ')})`;

// Some rows guard against near misses: the `>` inside the quotes of `src` must not end the tag,
// `&amp;lt;` must be resolved once and not twice, and a `<` before a space is plain text.
test.each([
  ['items left open', '<ul><li>a<li>b<ul><li>c</ul></ul>d', 'ul(li(a) li(b ul(li(c)))) d'],
  ['cells left open', '<table><tr><td>a<td>b<tr><td>c</table>', 'table(tr(td(a) td(b)) tr(td(c)))'],
  ['paragraphs left open', '<p>a<p>b</b></p>c', 'p(a) p(b) c'],
  ['empty elements', 'a<br>b<img src="x>y">c', 'a br() b img() c'],
  ['what is no content', '<!-- a > b --><script>if (a<b) x()</script><STYLE>p{}</STYLE>c', 'c'],
  ['references', 'Ti&ecirc;n &amp;lt; &#7879;&#x1EC7; &unknown; a & b', 'Tiên &lt; ệệ &unknown; a & b'],
  ['no tags', 'lãi < 5% và > 3%', 'lãi < 5% và > 3%'],
])('reads %s', (_, html, expected) => {
  expect(parseHtml(html).children.map(outline).join(' ')).toBe(expected);
});

const show = (html: string, props: Partial<HtmlContentProps> = {}) =>
  draw(<HtmlContent source={{ html }} contentWidth={300} {...props} />);

test('a named face is drawn, and bold is the face of that family', async () => {
  await show('<p>Lãi <strong>7%</strong></p>', { baseStyle: { fontFamily: 'Muli-Regular', color: 'navy' } });
  expect(screen.getByText('Lãi 7%')).toHaveStyle({ fontFamily: 'Muli-Regular', color: 'navy' });
  // Bold shows as another face and not as a fontWeight: the family is read from `Muli-Regular`,
  // and the colour is inherited from the line.
  expect(screen.getByText('7%')).toHaveStyle({ fontFamily: 'Muli-Bold', color: 'navy' });
});

test('styles go by tag, then class, then what the HTML says, if it may', async () => {
  const styles = {
    tagsStyles: { p: { color: 'red' } },
    classesStyles: { note: { color: 'green' }, gone: { display: 'none' } },
  } as const;
  // Each paragraph adds one source to the last: `b` has a class over its tag's red, and `c` has
  // inline blue over both.
  const html = '<p>a</p><p class="note">b</p><p class="note" style="color: blue">c</p><p class="gone">d</p>';
  await show(html, styles);
  expect(['a', 'b', 'c'].map((text) => screen.getByText(text).props.style.color)).toEqual([
    'red',
    'green',
    'blue',
  ]);
  expect(screen.queryByText('d')).toBeNull();
  // The same HTML with inline styles off: `c` falls back to the green of its class.
  await screen.rerender(
    <HtmlContent source={{ html }} contentWidth={300} {...styles} enableCSSInlineProcessing={false} />,
  );
  expect(screen.getByText('c')).toHaveStyle({ color: 'green' });
});

test('a link is the owner’s to open', async () => {
  const onLinkPress = jest.fn();
  // The `&amp;` in the href has to reach the owner as a plain `&`.
  await show('<a href="https://example.com/?a=1&amp;b=2">bảng giá</a>', { onLinkPress });
  await fireEvent.press(screen.getByText('bảng giá'));
  expect(onLinkPress).toHaveBeenCalledWith('https://example.com/?a=1&b=2');
});

test('so is a link around a heading', async () => {
  const onLinkPress = jest.fn();
  // The `h3` turns the link into a block, which takes another way through the drawing than the
  // link in a line above.
  await show('<a href="https://example.com/"><h3>Lãi suất mới</h3></a>', { onLinkPress });
  await fireEvent.press(screen.getByRole('link'));
  expect(onLinkPress).toHaveBeenCalledWith('https://example.com/');
});

test('a tag that nobody knows is drawn as its texts', async () => {
  // Plain objects inherit a property of this name, so a careless lookup by tag would find a
  // function where no renderer was given.
  await show('<constructor>a</constructor>');
  expect(screen.getByText('a')).toBeTruthy();
});
