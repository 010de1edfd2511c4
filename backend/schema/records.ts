/**
 * Types whose resolvers are given a record of the back end in place of the answer itself: where the record's type stands.
 */
export const RECORDS: Record<string, string> = {
  User: 'frame/customer.ts#Customer',
  Kyc: 'frame/customer.ts#Kyc',
  TSProduct: 'savings/products.ts#Product',
};
