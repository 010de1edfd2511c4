import { dayjs } from './dayjs';

interface Dated {
  createdAt?: string | null;
}

/** How the servers write the time of a transaction. */
export const createdAtFormat = 'YYYY-MM-DD HH:mm:ssZ';

/** Reading a time is slow, and a long history is grouped anew with each page. */
const months = new WeakMap<Dated, string>();

const monthOf = (item: Dated, format?: string) => {
  const month = months.get(item) ?? dayjs(item.createdAt, format).format('M/YYYY');
  months.set(item, month);
  return month;
};

/** Records by their month on this phone, as "3/2024". */
export const groupDataByMonth = <Item extends Dated>(items: readonly Item[], format?: string) => {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const month = monthOf(item, format);
    const group = groups.get(month) ?? [];
    group.push(item);
    groups.set(month, group);
  }
  return groups;
};

const monthNumber = (key: string) => {
  const [month = 0, year = 0] = key.split('/').map(Number);
  return year * 12 + month;
};

/** One section for each month, the newest first. `month` and `year` are for its title. */
export const convertGroupedDataToSections = <Item>(groups: Map<string, Item[]>) =>
  [...groups]
    .toSorted(([one], [other]) => monthNumber(other) - monthNumber(one))
    .map(([key, data]) => {
      const [month = '', year = ''] = key.split('/');
      return { month, year, data };
    });
