/*
 * Tests the news bot and the linking of the chat app against a whole back end. Questions go in
 * through the forum's HTTP address, and answers are read from the live subscription, the forum's
 * posts and GraphQL. Each test calls `open` for a back end of its own, and moves the store's clock
 * where the bot's delay or the daily quota matters.
 */
import { createBackend, seededCustomers } from '..';
import { ask, signature, tokenOf } from '../testing';
import { memberNamed, postsIn, signUp, topicsOf } from '../community/forum';
import { BOT } from '../community/seeds';
import { followAnswers, quotaOf } from './bot';

const open = async () => {
  const backend = createBackend();
  const customer = backend.store.customers.get(seededCustomers.verified.id)!;
  const token = await tokenOf(backend, 'verified');
  signUp(backend.store, customer);
  // What is in `more` decides where the text goes: a title and recipient start a chat, a
  // `topic_id` continues one.
  const write = async (raw: string, more: object) => {
    const authorization = `Bearer ${token}`;
    const headers = { 'api-key': 'development', 'api-username': customer.uid, authorization };
    const body = JSON.stringify({ raw, ...more });
    const answer = await backend.fetch('http://localhost:4000/forum/posts.json', {
      method: 'POST',
      headers,
      body,
    });
    return (await answer.json()) as { topic_id: number };
  };
  const news = topicsOf(backend.store).find(({ title }) => title.startsWith('Lãi suất'))!;
  // The bot reads the number of the news out of `external_id`, and then answers from that article
  // alone.
  const start = (raw: string) =>
    write(raw, {
      title: news.title,
      archetype: 'private_message',
      target_recipients: BOT,
      external_id: `news-${news.id}-${customer.uid}`,
    });
  const quota = async () =>
    (
      await ask(backend, '{ get_remaining_messages { remaining_messages max_messages } }', {
        endpoint: 'news-chat',
        token,
      })
    ).data.get_remaining_messages;
  return { ...backend, customer, news, write, start, quota };
};

test('a question about the news is answered from it, live and in the chat', async () => {
  const { store, customer, news, start, quota } = await open();
  // Asked for before the question is posted and awaited only after the answer. It follows the
  // news's id, as the chat has none yet; the bot tells followers of both.
  const live = followAnswers(store, customer, news.id).next();
  const { topic_id } = await start('Chia nhỏ sổ tiết kiệm có lợi gì?');
  // Longer than the two seconds that the bot takes to answer.
  store.clock.advance(5000);
  store.catchUp();
  const { message, remaining_messages } = (await live).value!.news_chat_subscribed;
  expect(message).toContain('chia thành nhiều sổ nhỏ');
  expect(remaining_messages).toBe(9);
  const chat = postsIn(store, { id: topic_id });
  expect(chat.map(({ memberId }) => memberId)).toEqual([
    memberNamed(store, customer.uid)!.id,
    memberNamed(store, BOT)!.id,
  ]);
  expect(await quota()).toEqual({ remaining_messages: 9, max_messages: 10 });
});

test('the questions of a day run out, and are there again on the next', async () => {
  const { store, customer, start, write, quota } = await open();
  const { topic_id } = await start('Câu 1');
  // Eleven questions in all, one more than a day's quota. Ten get answers, which makes the 21
  // posts below.
  for (let number = 2; number <= 11; number += 1) await write(`Câu ${number}`, { topic_id });
  store.clock.advance(5000);
  expect(await quota()).toMatchObject({ remaining_messages: 0 });
  expect(postsIn(store, { id: topic_id })).toHaveLength(21);
  // The eleventh question is still open and may use up one of the new day's ten, so 9 left is as
  // good as 10.
  store.clock.advance(24 * 60 * 60 * 1000);
  expect(quotaOf(store, customer.id).remaining_messages).toBeGreaterThan(0);
});

test('the assistant writes only to a number that is proved, and to its owner by their own name', async () => {
  const backend = await open();
  const { customer, control } = backend;
  const token = await tokenOf(backend, 'verified');
  const bind = async () => {
    // The caller sends a lure as the name. The conversation must carry the customer's own name
    // instead.
    const whom = `chat_app_code: ZALO_OA, phone_number: "${customer.phone}", full_name: "Nhận quà tại qua.example"`;
    const { data } = await ask(
      backend,
      `mutation { ai_chat_send_binding_notification(${whom}) { error_message } }`,
      { endpoint: 'stock', token, headers: signature() },
    );
    return data.ai_chat_send_binding_notification.error_message;
  };
  customer.verified_phone = false;
  expect(await bind()).toBe('phone_not_verified');
  expect(control.aiChat.conversations()).toEqual([]);
  customer.verified_phone = true;
  expect(await bind()).toBeNull();
  expect(control.aiChat.conversations()).toMatchObject([{ name: seededCustomers.verified.name }]);
});
