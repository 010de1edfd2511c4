// What went out by SMS and e-mail. Nothing leaves the machine: who tests or develops reads it here.
import { defineState, type Store } from '../frame/store.ts';

export interface Message {
  to: string;
  text: string;
  sentAt: string;
}

const messagesOf = defineState('identity.messages', (): Message[] => []);

export const sendMessage = (store: Store, to: string, text: string) =>
  void messagesOf(store).unshift({ to, text, sentAt: store.clock.date().toISOString() });

/** The latest first. */
export const sentMessages = (store: Store) => messagesOf(store);
