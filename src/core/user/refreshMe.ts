import { appGraphql, useLazyWQuery } from '../graphql';
import { updateUserInfo, useAppDispatch } from '../state';
import { showApiError } from '../toast';

const REFRESH_ME = appGraphql(`
  query {
    me {
      completed_challenge
      status
      invested_status {
        savings
        term_savings
        group_savings
      }
    }
  }
`);

/** Learns whether the customer has invested by now, and in what. */
export const useRefreshMe = () => {
  const dispatch = useAppDispatch();
  const [refreshMe] = useLazyWQuery(REFRESH_ME, {
    onCompleted: ({ me }) => dispatch(updateUserInfo(me)),
    onError: showApiError,
  });
  return refreshMe;
};
