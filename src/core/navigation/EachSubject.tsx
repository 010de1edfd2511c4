import { Fragment, useState, type ReactNode } from 'react';

interface EachSubjectProps {
  /** The parameters that name what the screen shows. */
  names?: readonly string[];
  params?: object;
  children: ReactNode;
}

/**
 * A screen that is open and asked to show something else begins anew: nothing on it is left of the last thing. Whoever
 * comes back to it without naming anything finds it as it was.
 */
export const EachSubject = ({ names = [], params = {}, children }: EachSubjectProps) => {
  const values = names.map((name) => (params as Record<string, unknown>)[name]);
  const subject = JSON.stringify(values);
  const [shown, setShown] = useState(subject);
  if (subject !== shown && values.some((value) => value !== undefined)) setShown(subject);
  return <Fragment key={shown}>{children}</Fragment>;
};
