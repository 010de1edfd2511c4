/*
 * Checks the two judges of a buy, checkQuantity and checkAmount, at the edges of their rules. Each
 * row gives what was typed, what it comes to, the means to pay, and the error expected or
 * undefined.
 */
import { checkAmount, checkQuantity, type Means } from './buyEntry';

/**
 * The limit is 550,000 with the reward and 500,000 without it, so the rows go to the limit or one
 * dong past it.
 */
const means = { buyingPower: 500_000, usesReward: true, reward: 50_000, isAuction: false };
const without: Means = { ...means, usesReward: false };
const auction: Means = { ...means, isAuction: true };
const key = (error: string) => `stock.frs_buy.error_${error}`;

test.each<[string, number, number, Means, string | undefined]>([
  ['nothing typed', Number.NaN, 0, means, 'stock_quantity_must_be_gather_than_min_quantity'],
  ['the fewest shares, worth enough', 0.01, 10_000, means, undefined],
  ['one dong too little', 1, 9_999, means, 'quantity_of_temporary_matches_must_be_gather_than_10000'],
  ['all money and reward', 10, 550_000, means, undefined],
  ['more than both', 10, 550_001, means, 'quantity_of_temporary_matches_must_be_less_than_buying_power'],
  ['more than the money alone', 10, 500_001, without, 'no_enough_buying_power'],
  ['more than there is, in an auction', 10, 900_000, auction, undefined],
])('a buy of shares: %s', (_, quantity, value, given, error) => {
  expect(checkQuantity(quantity, value, given)).toBe(error && key(error));
});

// Here the amount comes first and the shares second, the other way round than above. In the first
// row the shares are too few as well, so it also proves that the empty field is named first.
test.each<[string, number, number, Means, string | undefined]>([
  ['nothing typed', Number.NaN, 0, means, 'empty_price'],
  ['a hundred shares', 400_000, 100, means, 'number_of_temporary_matches_must_be_less_than_100'],
  ['one dong too little', 9_999, 1, means, 'price_must_be_gather_than_10000'],
  ['all money and reward', 550_000, 10, means, undefined],
  ['more than both', 550_001, 10, means, 'price_must_be_less_than_buying_power'],
  ['more than the money alone', 500_001, 10, without, 'no_enough_balance'],
  ['more than there is, in an auction', 900_000, 10, auction, undefined],
])('a buy for an amount: %s', (_, amount, quantity, given, error) => {
  expect(checkAmount(amount, quantity, given)).toBe(error && key(error));
});
