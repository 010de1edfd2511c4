import { dayjs } from './dayjs';

interface Dated {
  createdAt?: string | null;
}

/** How the servers write the time of a transaction. */
export const createdAtFormat = 'YYYY-MM-DD HH:mm:ssZ';

/** Records by their month on this phone, as "3/2024". */
export const groupDataByMonth = <Item extends Dated>(items: readonly Item[], format?: string) => {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const month = dayjs(item.createdAt, format).format('M/YYYY');
    groups.set(month, [...(groups.get(month) ?? []), item]);
  }
  return groups;
};

const monthNumber = (key: string) => {
  const [month = 0, year = 0] = key.split('/').map(Number);
  return year * 12 + month;
};

/** One section for each month, the newest first. */
export const convertGroupedDataToSections = <Item>(groups: Map<string, Item[]>) =>
  [...groups]
    .toSorted(([one], [other]) => monthNumber(other) - monthNumber(one))
    .map(([, data]) => ({ data }));
