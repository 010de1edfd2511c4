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

  /** Every message from now on, for a subscription. */
  follow(name: string) {
    return new Repeater<Message>(async (push, stop) => {
      const end = this.add(name, (message) => void push(message));
      await stop;
      end();
    });
  }
}
