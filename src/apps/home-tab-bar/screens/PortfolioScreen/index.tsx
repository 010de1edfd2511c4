export const PortfolioScreen = () => null;
