export * from './app';
export * from './links';
export * from './products';
export * from './stock';
