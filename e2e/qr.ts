// Reads a picture of a bank's QR code, as a banking app does.
import { readFile } from 'node:fs/promises';
import readCode from 'jsqr';
import type { Page } from 'playwright-core';
import { QRPay } from 'vietnam-qr-pay';

/** The picture's points, which only a browser can tell. */
const pointsOf = async (page: Page, picture: Buffer) => {
  const drawer = await page.context().newPage();
  const { width, height, points } = await drawer.evaluate(async (base64) => {
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    const bitmap = await createImageBitmap(new Blob([bytes]));
    const canvas = new OffscreenCanvas(bitmap.width, bitmap.height);
    const context = canvas.getContext('2d')!;
    context.drawImage(bitmap, 0, 0);
    const { data, width, height } = context.getImageData(0, 0, bitmap.width, bitmap.height);
    return { width, height, points: [...data] };
  }, picture.toString('base64'));
  await drawer.close();
  return { width, height, points: new Uint8ClampedArray(points) };
};

/** The transfer that the code in a picture fills in. */
export const readTransfer = async (page: Page, picture: Buffer | string) => {
  const file = typeof picture === 'string' ? await readFile(picture) : picture;
  const { points, width, height } = await pointsOf(page, file);
  const code = readCode(points, width, height);
  const { isValid, amount, consumer, additionalData } = new QRPay(code?.data ?? '');
  return {
    isValid,
    bank: consumer.bankBin,
    accountNumber: consumer.bankNumber ?? '',
    amount: Number(amount),
    content: additionalData.purpose ?? '',
  };
};
