export { repeat } from './repeat';
export {
  dataIn,
  dataUntilAnswered,
  stateIn,
  useReading,
  type Answer,
  type Known,
  type Purpose,
} from './useReading';
export { useReturning, useVisits, visitAgain } from './visits';
