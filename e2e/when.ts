// The journeys begin on the same morning in every year: a working day on which shares are traded.
// BEGINS=2027-01-01T00:10+07:00 has them begin at another moment.

const begins = Date.parse(process.env.BEGINS ?? '2026-12-09T10:10+07:00');
if (Number.isNaN(begins)) throw new Error(`BEGINS is no moment: ${process.env.BEGINS}`);

/** Moves what `Date` says. Pages are given it as text, so it stands by itself. */
export const moveDate = (by: number) => {
  const before = Date;
  const now = () => before.now() + by;
  globalThis.Date = new Proxy(before, {
    get: (date, key) => (key === 'now' ? now : Reflect.get(date, key)),
    construct: (date, parts, made) => Reflect.construct(date, parts.length ? parts : [now()], made),
    apply: () => String(new Date()),
  });
};

/** How far this run stands from today. */
export const away = begins - Date.now();
moveDate(away);
