export * from './values';
export { generateTestProps } from './generateTestProps';
