// Vietnam's calendar by the moon: months begin on the day of a new moon there, and the month of the winter solstice is the
// eleventh. Days are counted as in astronomy, from noon to noon; the formulas are those of its textbooks.

const RADIANS = Math.PI / 180;
const sin = (degrees: number) => Math.sin(degrees * RADIANS);
/** Of a day of Vietnam, whose clock is seven hours ahead. */
const dayOf = (moment: number) => Math.floor(moment + 0.5 + 7 / 24);
const FIRST_MOON = 2_415_021.076998695;
const MONTH = 29.530588853;
/** The day on which computers begin to count. */
const EPOCH = 2_440_588;

/** The day of a new moon; they are numbered from the year 1900 on. */
const newMoon = (number: number) => {
  const t = number / 1236.85;
  const sun = 359.2242 + 29.10535608 * number - 0.0000333 * t ** 2 - 0.00000347 * t ** 3;
  const moon = 306.0253 + 385.81691806 * number + 0.0107306 * t ** 2 + 0.00001236 * t ** 3;
  const node = 21.2964 + 390.67050646 * number - 0.0016528 * t ** 2 - 0.00000239 * t ** 3;
  const mean =
    2_415_020.75933 +
    29.53058868 * number +
    0.0001178 * t ** 2 -
    0.000000155 * t ** 3 +
    0.00033 * sin(166.56 + 132.87 * t - 0.009173 * t ** 2);
  const correction =
    (0.1734 - 0.000393 * t) * sin(sun) +
    0.0021 * sin(2 * sun) -
    0.4068 * sin(moon) +
    0.0161 * sin(2 * moon) -
    0.0004 * sin(3 * moon) +
    0.0104 * sin(2 * node) -
    0.0051 * sin(sun + moon) -
    0.0074 * sin(sun - moon) +
    0.0004 * sin(2 * node + sun) -
    0.0004 * sin(2 * node - sun) -
    0.0006 * sin(2 * node + moon) +
    0.001 * sin(2 * node - moon) +
    0.0005 * sin(2 * moon + sun);
  return dayOf(mean + correction + 0.000278 - 0.000265 * t - 0.000262 * t ** 2);
};

/** In which twelfth of its way the sun stands when a day begins. */
const sunSign = (day: number) => {
  const t = (day - 0.5 - 7 / 24 - 2_451_545) / 36_525;
  const anomaly = 357.5291 + 35_999.0503 * t - 0.0001559 * t ** 2;
  const longitude =
    280.46645 +
    36_000.76983 * t +
    0.0003032 * t ** 2 +
    (1.9146 - 0.004817 * t) * sin(anomaly) +
    0.019993 * sin(2 * anomaly) +
    0.00029 * sin(3 * anomaly);
  return Math.floor((((longitude % 360) + 360) % 360) / 30);
};

const SOLSTICE = 9;

/** The number of the new moon that begins the eleventh month of a year. */
const eleventhMonth = (year: number) => {
  const lastDay = Date.UTC(year, 11, 31) / 86_400_000 + EPOCH;
  const number = Math.floor((lastDay - FIRST_MOON) / MONTH);
  return sunSign(newMoon(number)) >= SOLSTICE ? number - 1 : number;
};

/** The start of a day by the moon, in UTC: `month` counts from 1 and is one of the first ten. */
export const dayByMoon = (year: number, month: number, day: number) => {
  const eleventh = eleventhMonth(year - 1);
  // Of thirteen months the first in which the sun enters no new twelfth isn't counted.
  let hasLeap = eleventhMonth(year) - eleventh > 12;
  const isLeap = (number: number) => sunSign(newMoon(number)) === sunSign(newMoon(number + 1));
  let number = eleventh;
  for (let passed = 0; passed < month + 1; passed += 1) {
    number += 1;
    if (!hasLeap || !isLeap(number)) continue;
    number += 1;
    hasLeap = false;
  }
  return (newMoon(number) + day - 1 - EPOCH) * 86_400_000;
};
