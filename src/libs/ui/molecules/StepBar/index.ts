export * from './StepBar';
export * from './StepPoint';
