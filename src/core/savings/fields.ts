/** A savings product by itself, without what it pays. */
export const SAVING_PRODUCT_FIELDS = `
  id
  pid
  code
  createdAt
  name
  type
  description
  image
  tag
  priorityWeight
  specialProduct
  duration
  minAmount
  maxAmount
  minDepositAmount
  maxDepositAmount
  internalRemainingAmount
  externalRemainingAmount
  managementFeeRate
  endDate
` as const;
