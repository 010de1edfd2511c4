// What the market's phase means for an order.

/** When an order would be carried out: at once, in an auction, in the next session, or not before the day is settled. */
export type TradingTime = 'in-hour' | 'ato-hour' | 'atc-hour' | 'gtc-hour' | 'out-of-trading';
export type TradingSession = 'MP' | 'ATO' | 'ATC' | 'GTC' | 'Settlement';

const PHASES: Partial<Record<string, { time: TradingTime; session: TradingSession }>> = {
  OPENING: { time: 'in-hour', session: 'MP' },
  ATO: { time: 'ato-hour', session: 'ATO' },
  ATC: { time: 'atc-hour', session: 'ATC' },
};

const phaseOf = (marketStatus: string, isEODSettlement: boolean) =>
  PHASES[marketStatus] ??
  (isEODSettlement
    ? ({ time: 'out-of-trading', session: 'Settlement' } as const)
    : ({ time: 'gtc-hour', session: 'GTC' } as const));

export const getMPTradingTime = (marketStatus: string, isEODSettlement: boolean) =>
  phaseOf(marketStatus, isEODSettlement).time;

export const getMPTradingSession = (marketStatus: string, isEODSettlement: boolean) =>
  phaseOf(marketStatus, isEODSettlement).session;
