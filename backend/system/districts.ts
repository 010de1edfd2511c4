// Districts and wards with the statistics office's codes: one line of `districts.tsv` a district, with its city's code,
// its own, its name, and its wards.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { slugOf } from './cities.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

/** Names tell apart what shares its own name with a neighbour ("Thị xã Cai Lậy", "Huyện Cai Lậy"). */
const toPlace = (code: string, name: string) => ({
  code,
  name,
  slug: slugOf(name),
  type: slugOf(/^(Thành phố|Thị xã|Thị trấn|Quận|Huyện|Phường|Xã)/.exec(name)?.[0] ?? ''),
  name_with_type: name,
});

const readLists = () =>
  readFileSync(join(here, 'districts.tsv'), 'utf8')
    .trim()
    .split('\n')
    .map((line) => {
      const [city = '', code = '', name = '', ...wards] = line.split('\t');
      // An island without wards is one itself.
      const places = wards.length > 0 ? wards : [`${code} ${name}`];
      return { city, code, name, wards: places.map((ward) => ward.split(/ (.*)/s)) };
    });

let lists: ReturnType<typeof readLists> | undefined;
const districts = () => (lists ??= readLists());

export const districtsOf = (cityCode?: string | null) =>
  districts()
    .filter(({ city }) => city === cityCode)
    .map(({ code, name }) => toPlace(code, name));

export const wardsOf = (districtCode?: string | null) =>
  (districts().find(({ code }) => code === districtCode)?.wards ?? []).map(([code = '', name = '']) =>
    toPlace(code, name),
  );
