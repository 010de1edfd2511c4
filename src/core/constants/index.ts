export * from './app';
export * from './stock';
