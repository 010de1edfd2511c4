import { createBackend } from '..';
import { ask, tokenOf } from '../testing';

test('friends are found however a phone book writes their numbers, and by names without marks', async () => {
  const backend = createBackend();
  const token = await tokenOf(backend, 'verified');
  const written = ['(090) 123-4505', '+84 (0)90 123 4506', '\u202d+84 90‑123‑4507\u202c'];
  const people = written.map((phone) => `{ name: "Hương", phone: "${phone}" }`).join();
  await ask(backend, `mutation { create_user_contacts(input: { userContacts: [${people}] }) { status } }`, {
    token,
  });
  for (const search of ['0901234', '0901 234', 'huong']) {
    const { data } = await ask(
      backend,
      `{ get_user_contacts(input: { filter: { search: "${search}" } }) { docs { contact_phone is_mavelo_user } } }`,
      { token },
    );
    expect(data.get_user_contacts.docs).toEqual(
      written.map((contact_phone) => ({ contact_phone, is_mavelo_user: true })),
    );
  }
});
