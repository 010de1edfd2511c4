export { useGetFsWithdrawableAmount } from './withdrawableAmount';
