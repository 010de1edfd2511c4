/** Vietnamese names begin with the family name. */
export const splitName = (fullName = '') => {
  const [lastName = ''] = fullName.split(' ');
  return { lastName, firstName: fullName.replace(lastName, '').trim() };
};
