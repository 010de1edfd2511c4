import { toBase64 } from './base64';
import type { CaptureView } from './view-capture';

/** Pictures leave the screen that they were drawn for: a QR code must be readable on any other. */
const SHARP = 3;

const toDataUrl = async (url: string) => {
  const content = await (await fetch(url)).blob();
  return `data:${content.type};base64,${toBase64(new Uint8Array(await content.arrayBuffer()))}`;
};

/** A picture that is drawn apart from the page sees neither its styles nor its files: both go into the copy. */
const copyLook = async (from: Element, to: Element): Promise<void> => {
  const style = getComputedStyle(from);
  const text = Array.from(style, (name) => `${name}:${style.getPropertyValue(name)}`).join(';');
  const background = /url\("(?!data:)(.*?)"\)/.exec(style.backgroundImage)?.[1];
  to.setAttribute('style', background ? text.replaceAll(background, await toDataUrl(background)) : text);
  if (from instanceof HTMLImageElement && from.src && !from.src.startsWith('data:')) {
    to.setAttribute('src', await toDataUrl(from.src));
  }
  await Promise.all(Array.from(from.children, (child, index) => copyLook(child, to.children[index]!)));
};

const isFace = (rule: CSSRule): rule is CSSFontFaceRule => rule instanceof CSSFontFaceRule;

/** The faces of the app's own letters that a drawing uses, as a style sheet that holds them whole. */
const facesOf = async (markup: string) => {
  const faces = Array.from(document.styleSheets)
    .filter(({ href }) => href?.startsWith(location.origin))
    .flatMap(({ cssRules }) => Array.from(cssRules).filter(isFace))
    .filter(({ style }) => markup.includes(style.getPropertyValue('font-family').replace(/["']/g, '')));
  const whole = faces.map(async ({ cssText }) => {
    const url = /url\("(.*?)"\)/.exec(cssText)?.[1];
    return url ? cssText.replace(url, await toDataUrl(url)) : cssText;
  });
  return (await Promise.all(whole)).join('');
};

const draw = async (element: HTMLElement, background?: string) => {
  const { width, height } = element.getBoundingClientRect();
  const copy = element.cloneNode(true) as HTMLElement;
  await copyLook(element, copy);
  copy.style.margin = '0';
  const markup = new XMLSerializer().serializeToString(copy);
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><style>${await facesOf(markup)}</style><foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`,
  )}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  const scale = Math.max(devicePixelRatio, SHARP);
  canvas.width = width * scale;
  canvas.height = height * scale;
  const context = canvas.getContext('2d');
  if (context && background) {
    context.fillStyle = background;
    context.fillRect(0, 0, canvas.width, canvas.height);
  }
  context?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas;
};

export const captureView: CaptureView = async (view, { format = 'png', quality = 1 } = {}) => {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('Nothing is drawn yet.');
  // Where nothing is drawn a JPEG would be black.
  if (format === 'jpg') return (await draw(element, 'white')).toDataURL('image/jpeg', quality);
  return (await draw(element)).toDataURL('image/png');
};
