/** Test tools find an element by its id. Whoever can't see it is told what it is called, and never the id. */
export const generateTestProps = (testID = '', spoken?: string) => ({ testID, accessibilityLabel: spoken });
