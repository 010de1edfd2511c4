// A picture may come in English and in the gold of the premium look, too. What depends on it is read while drawing.
export interface Form {
  isEnglish?: boolean;
  isGold?: boolean;
}

/** What the file's name ends in; the back end looks for it. */
export const endingOf = ({ isEnglish, isGold }: Form) =>
  `${isEnglish ? '-en' : ''}${isGold ? '-premium' : ''}`;

/** In the order in which they are drawn: a form that looks like an earlier one has no file of its own. */
export const FORMS: Form[] = [{}, { isEnglish: true }, { isGold: true }, { isEnglish: true, isGold: true }];

let current: Form = {};
export const setForm = (form: Form) => {
  current = form;
};

export const say = (vietnamese: string, english: string) => (current.isEnglish ? english : vietnamese);
