/** Test tools find an element by its id, or by its label where they see no ids. */
export const generateTestProps = (testID = '') => ({ testID, accessibilityLabel: testID });
