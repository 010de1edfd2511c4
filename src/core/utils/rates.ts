interface Rate {
  interest_rate?: number | null;
  management_fee?: number | null;
}

/** The offer with its yearly fee taken off the rate: what the customer earns. */
export const foldFee = <Offer extends Rate>(offer: Offer): Offer => {
  const { interest_rate: rate, management_fee: fee } = offer;
  return rate && fee ? { ...offer, interest_rate: rate - fee, management_fee: 0 } : offer;
};
