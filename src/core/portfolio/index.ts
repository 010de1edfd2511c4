export { initMaveloLocalProducts, initMaveloProducts } from './catalogue';
