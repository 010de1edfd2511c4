/*
 * Draws one `img` element once its natural size is known; until then, or when the size can't be
 * had, nothing is drawn. The height follows from the natural proportions, so only a width has to
 * be chosen.
 */
import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { inOurForm } from '@/core/utils/links';
import type { HtmlElement } from './parseHtml';

/** The width that the HTML gives: a number, or a part of the content's width. */
const widthOf = ({ attributes }: HtmlElement, contentWidth: number) => {
  const [, size, unit] = /^([\d.]+)(%?)/.exec(attributes.width ?? '') ?? [];
  if (!size) return undefined;
  // In a content width of 300, `50%` gives 150, `120` and `120px` give 120, and `800` is cut to
  // 300.
  return Math.min(unit ? (Number(size) / 100) * contentWidth : Number(size), contentWidth);
};

/** A picture in its own proportions, never wider than the content. */
export const HtmlImage = ({ element, contentWidth }: { element: HtmlElement; contentWidth: number }) => {
  const { alt } = element.attributes;
  const src = inOurForm(element.attributes.src ?? '');
  const [natural, setNatural] = useState<{ width: number; height: number }>();

  useEffect(() => {
    // The size may arrive after the picture is gone or `src` has changed. The cleanup clears this
    // flag, so a late answer can't overwrite the size of a newer picture.
    let isShown = true;
    if (src) {
      Image.getSize(
        src,
        (width, height) => isShown && setNatural({ width, height }),
        () => undefined,
      );
    }
    return () => {
      isShown = false;
    };
  }, [src]);

  if (!natural) return null;
  return (
    <Image
      source={{ uri: src }}
      accessibilityLabel={alt}
      style={{
        width: widthOf(element, contentWidth) ?? Math.min(natural.width, contentWidth),
        aspectRatio: natural.width / natural.height,
        marginBottom: 12,
      }}
    />
  );
};
