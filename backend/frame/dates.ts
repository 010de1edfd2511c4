/** "24/12/2026": the day in Vietnam, as customers read it. */
export const dayOf = (time: number | string | Date) =>
  new Date(time).toLocaleDateString('en-GB', { timeZone: 'Asia/Ho_Chi_Minh' });
