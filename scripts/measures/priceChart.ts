import type { Page } from 'playwright-core';
import { seededCustomers } from '../../backend/index.ts';
import { enterPin, see } from '../../e2e/hand.ts';
import { markTouches, openPhoneOf, workTimes } from './phone.ts';

const POINTS = 2000;
const STROKES = 5;

/** The answer's series drawn out to that many points. */
const stretch = (answer: string) => {
  const body = JSON.parse(answer);
  const series = body.data.get_stock_intraday_stats;
  for (const [name, values] of Object.entries(series))
    if (Array.isArray(values))
      series[name] = Array.from(
        { length: POINTS },
        (_, at) => values[Math.floor((at / POINTS) * values.length)],
      );
  return JSON.stringify(body);
};

const stretchCharts = (page: Page) =>
  page.route('**', async (route) => {
    if (!route.request().postData()?.includes('get_stock_intraday_stats')) return route.fallback();
    const response = await route.fetch();
    return route.fulfill({ response, body: stretch(await response.text()) });
  });

/** From each move of a finger over the price of a stock to the frame that shows the point there. */
export const priceChart = async () => {
  const { page, devtools, close } = await openPhoneOf('investor', 'tamberlowv2://stock-detail/FPT');
  await stretchCharts(page);
  await enterPin(page, seededCustomers.investor.pin ?? '');
  await see(page, '1 NGÀY');
  const chart = page.getByTestId('stock_chart.cursor.box');
  const { x, y, width, height } = (await chart.boundingBox())!;
  await page.waitForTimeout(2000);
  await page.evaluate(markTouches, 'touchmove');
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: at === undefined ? [] : [{ x: x + at, y: y + height / 2 }],
    });
  const times = await workTimes(page, async () => {
    for (let stroke = 0; stroke < STROKES; stroke += 1) {
      await finger('touchStart', 4);
      for (let at = 8; at < width; at += 4) {
        await finger('touchMove', at);
        await page.waitForTimeout(12);
      }
      await finger('touchEnd');
    }
  });
  await close();
  return times;
};
