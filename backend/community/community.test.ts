import { createBackend, seededCustomers } from '..';
import { ask, tokenOf } from '../testing';
import { READER } from './seeds';

const open = async () => {
  const backend = createBackend();
  const join = async (name: 'verified' | 'invested') => {
    const token = await tokenOf(backend, name);
    await ask(backend, 'mutation { sign_up_discourse { status } }', { token });
    return { token, username: backend.store.customers.get(seededCustomers[name].id)!.uid };
  };
  const call = async (username: string, method: string, path: string, body?: object, key = 'development') => {
    const headers = { 'api-key': key, 'api-username': username };
    const request = { method, headers, body: body && JSON.stringify(body) };
    const answer = await backend.fetch(`http://localhost:4000/forum${path}`, request);
    return { status: answer.status, body: (await answer.json()) as any };
  };
  return { ...backend, join, call };
};

test('news come in pages, by category, and with all their comments', async () => {
  const { call } = await open();
  const { body: first } = await call(READER, 'GET', '/latest.json?page=0');
  expect(first.topic_list.topics).toHaveLength(8);
  const { body: rest } = await call(READER, 'GET', '/latest.json?page=1');
  expect(rest.topic_list.more_topics_url).toBeUndefined();
  const { body: stocks } = await call(READER, 'GET', '/latest.json?page=0&category=2');
  expect(new Set(stocks.topic_list.topics.map((topic: any) => topic.category_id))).toEqual(new Set([2]));
  const { body: top } = await call(READER, 'GET', '/top.json');
  const { body: topic } = await call(READER, 'GET', `/t/${top.topic_list.topics[0].id}.json`);
  expect(topic.post_stream.posts).toHaveLength(20);
  expect(topic.post_stream.stream).toHaveLength(51);
});

test('a comment is answered and liked within a minute; only its author is told', async () => {
  const { store, join, call } = await open();
  const { username } = await join('verified');
  const other = await join('invested');
  const { body: post } = await call(username, 'POST', '/posts.json', {
    raw: 'Hay <b>quá</b>',
    topic_id: 103,
  });
  expect(post.cooked).toBe('<p>Hay &#60;b&#62;quá&#60;/b&#62;</p>');
  store.clock.advance(60_000);
  const { body: replies } = await call(username, 'GET', `/posts/${post.id}/replies.json`);
  expect(replies).toHaveLength(1);
  const list = `/notifications.json?username=${username}`;
  const { body } = await call(username, 'GET', list);
  expect(body.notifications.map((notice: any) => notice.notification_type)).toEqual([2, 5]);
  expect((await call(other.username, 'GET', list)).status).toBe(403);
  await call(username, 'PUT', '/notifications/mark-read.json');
  const { body: totals } = await call(username, 'GET', '/notifications/totals.json');
  expect(totals.unread_notifications).toBe(0);
});

test('who has no account may only read the news, and nobody anything with a wrong key', async () => {
  const { call } = await open();
  expect((await call(READER, 'POST', '/posts.json', { raw: 'a', topic_id: 103 })).status).toBe(403);
  expect((await call(READER, 'GET', `/topics/private-messages/${READER}.json`)).status).toBe(403);
  expect((await call(READER, 'GET', '/latest.json', undefined, 'guessed')).status).toBe(403);
  expect((await call('nobody', 'GET', '/latest.json')).status).toBe(403);
});
