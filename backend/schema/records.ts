import type { Endpoint } from './read.ts';

/**
 * Types whose resolvers are given a record of the back end in place of the answer itself: where the record's type stands.
 */
export const RECORDS: Partial<Record<Endpoint, Record<string, string>>> = {
  app: {
    User: 'frame/customer.ts#Customer',
    Kyc: 'frame/customer.ts#Kyc',
    TSProduct: 'savings/products.ts#Product',
    GSCampaign: 'group-saving/campaigns.ts#Campaign',
    GSProduct: 'group-saving/campaigns.ts#Campaign',
    GSGroup: 'group-saving/groups.ts#Group',
    GSGroupMember: 'group-saving/groups.ts#Member',
    GSAccount: 'group-saving/groups.ts#Member',
    GSTransaction: 'group-saving/transactions.ts#Transaction',
    GiftSaAccount: 'gifts/gifts.ts#Gift',
    SellRequestResult: 'real-estate/records.ts#SellRequest',
    BuyRequestResult: 'real-estate/records.ts#BuyRequest',
    MutualFund: 'funds/catalogue.ts#Fund',
    MutualFundAccount: 'funds/records.ts#FundAccount',
    BuyOrderResult: 'funds/records.ts#BuyOrder',
    SellOrderResult: 'funds/records.ts#SellOrder',
  },
  'ws-stock': {
    StockAsset: 'stocks/market/stocks.ts#Stock',
    StockCategory: 'stocks/market/categories.ts#Category',
    BrokerHouseRecommendation: 'stocks/market/analysts.ts#Report',
  },
  stock: {
    Theme: 'stocks/themes/catalogue.ts#Theme',
    ThemeBasket: 'stocks/themes/baskets.ts#Basket',
    ThemeRebalanceSchedule: 'stocks/themes/rebalancing.ts#Rebalancing',
    ThemeSubscriptionTransaction: 'stocks/themes/subscriptions.ts#Payment',
    StockContent: 'stocks/market/contents.ts#Content',
    SavingsContract: 'partner-savings/records.ts#Contract',
    SavingsTransaction: 'partner-savings/records.ts#Transaction',
  },
};
