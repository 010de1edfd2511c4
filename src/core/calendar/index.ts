export { termStart } from './workingDays';
