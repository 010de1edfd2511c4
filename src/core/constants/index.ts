export * from './app';
export * from './kyc';
export * from './links';
export * from './products';
export * from './stock';
