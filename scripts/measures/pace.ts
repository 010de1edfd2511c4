import { openPage, workTimes } from './phone.ts';

/** Runs in the page: a fixed amount of what every app does. It sorts, copies, draws and lays out a long list. */
const work = () => {
  performance.mark('from');
  const rows = Array.from({ length: 3000 }, (_, at) => ({ name: `row ${(at * 7919) % 3000}`, at }));
  rows.sort((one, other) => (one.name < other.name ? -1 : 1));
  const list = document.createElement('div');
  for (const { name, at } of JSON.parse(JSON.stringify(rows)) as typeof rows) {
    const row = list.appendChild(document.createElement('div'));
    row.style.padding = `${at % 5}px`;
    row.textContent = name;
  }
  document.body.append(list);
  if (list.offsetHeight) performance.mark('to');
  list.remove();
};

/** What the fixed piece of work takes here and now, each time. */
export const fixedWork = async () => {
  const { page, close } = await openPage();
  const times = await workTimes(page, async () => {
    for (let count = 0; count < 9; count += 1) await page.evaluate(work);
  });
  await close();
  return times;
};
