/** The customer's account at the broker. */
export const BROKER_ACCOUNT_FIELDS = `
  id
  status
  ekyc_status
  trading_partner
  trading_account_number
  buying_power
  total_account_balance
  total_available_market_value
  account_holder_name
  bank_account_bank_name
  bank_account_number
` as const;

/** Shares of one company there. */
export const BROKER_HOLDING_FIELDS = `
  code
  name
  logo
  quantity
  sellable_quantity
  market_price
  average_price
  price_data {
    previous_close
    latest_price
    percentage_change
    total_current_value
    total_growth { growth_amount growth_rate }
  }
` as const;
