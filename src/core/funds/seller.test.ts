import { connectBackend, signInAs } from '@/testing/backend';
import { PARTNER_CODES } from '../../../backend/fund-partner/partner';
import { readIsPartnerFund } from '.';

test('where the configuration names none of the partner’s funds, the partner does', async () => {
  const { control } = connectBackend();
  control.documents.change({ path: 'documents/configs/mf_dc_config', fields: { asset_codes: [] } });
  await signInAs('investor');
  expect(await readIsPartnerFund(PARTNER_CODES[0])).toBe(true);
});
