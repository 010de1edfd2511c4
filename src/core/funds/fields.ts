// What queries select for the rows of lists.

/** Of a fund: `WMFListItem` draws it. */
export const W_MF_LIST_ITEM_QUERY_FIELDS = `
  id
  code
  class
  issuer {
    id
    image
  }
  growth_rates_by_months {
    year
    month
    value
    fromDate
    toDate
  }
`;

const ORDER_FIELDS = `
  id
  created_at
  approved_at
  total_amount
  total_units
  status
  unit_price
  type
  batch_info {
    confirmed_at
  }
` as const;

/** Of an order with us: `MFOrderListItem` draws it. */
export const MF_ORDER_LIST_ITEM_FIELDS = `
  __typename
  ... on BuyOrderResult { ${ORDER_FIELDS} }
  ... on SellOrderResult { ${ORDER_FIELDS} }
` as const;
