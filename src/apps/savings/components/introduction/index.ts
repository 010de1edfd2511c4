export { ComparisonSATable } from './ComparisonSATable';
export { FSCard } from './FSCard';
export { InformationCard } from './InformationCard';
export { TSCard } from './TSCard';
