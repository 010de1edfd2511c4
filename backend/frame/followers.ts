import { Repeater } from 'graphql-yoga';

/** Who wants to hear of what, by name. */
export class Followers<Message> {
  private readonly byName = new Map<string, Set<(message: Message) => void>>();

  /** Answers how to stop. */
  add(name: string, follower: (message: Message) => void) {
    const ofName = this.byName.get(name) ?? new Set();
    this.byName.set(name, ofName.add(follower));
    return () => void ofName.delete(follower);
  }

  tell(name: string, message: Message) {
    for (const follower of this.byName.get(name) ?? []) follower(message);
  }

  /** How it stands now, if there is anything to tell, and every message from then on: for a subscription. */
  follow(name: string, now?: Message) {
    return new Repeater<Message>(async (push, stop) => {
      const end = this.add(name, (message) => void push(message));
      if (now !== undefined) void push(now);
      await stop;
      end();
    });
  }
}
