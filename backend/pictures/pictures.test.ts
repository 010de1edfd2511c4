import { createBackend } from '../index.ts';

const STATIC = 'http://localhost:4000/static/mavelo-apps-v2';

test('pictures and pages come in the language and the look that the app asks for', async () => {
  const backend = createBackend();
  const read = async (address: string) => {
    const response = await backend.fetch(address);
    return { status: response.status, body: await response.text() };
  };
  const forms = ['', '?lang=en', '?look=premium', '?lang=en&look=premium'];
  const banners = await Promise.all(forms.map((form) => read(`${STATIC}/banners/group_saving.png${form}`)));
  expect(new Set(banners.map(({ body }) => body)).size).toBe(4);
  // This one has no other form.
  const plain = await read(`${STATIC}/welcome/wc_1.png`);
  expect(await read(`${STATIC}/welcome/wc_1.png?lang=en&look=premium`)).toEqual(plain);
  expect(await read(`${STATIC}/missing.png?lang=en`)).toMatchObject({ status: 404 });

  const page = 'http://localhost:4000/site/tich-luy-ky-han';
  expect((await read(page)).body).toContain('Tích luỹ kỳ hạn là gì?');
  expect((await read(`${page}?lang=en`)).body).toContain('What are term savings?');
});
