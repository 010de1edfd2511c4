/** The screens between the choice of a stock and the order's result: nobody goes back into them. */
export const ORDER_STEPS = [
  'STWSBuyInput',
  'STWSSellInput',
  'STWSConfirmOrder',
  'STWSOrderInputOTP',
] as const;
