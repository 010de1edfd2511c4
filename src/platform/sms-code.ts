/** Waits for an SMS and hands over its text. Answers how to stop. */
export type ReadSms = (onMessage: (text: string) => void) => () => void;

export const readSms: ReadSms = () => () => undefined;
