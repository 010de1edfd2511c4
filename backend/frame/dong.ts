/** An amount as customers read it: "1,200 đ". */
export const inDong = (amount: number) => `${amount.toLocaleString('en-US')} đ`;
