export { ChartPieIcon as PortfolioIcon } from './ChartPieIcon';
