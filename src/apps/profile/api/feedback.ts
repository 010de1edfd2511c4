import { frsGraphql, useFRSMutation, type ResultOf } from '@/core/graphql';

const GENERATE_FEEDBACK_REQUEST = frsGraphql(`
  mutation generate_feedback_request($files: [FeedbackFileInput!]) {
    generate_feedback_request(files: $files) {
      feedback_id
      timestamp
      token
      user_id
      urls
    }
  }
`);

export type FeedbackRequest = NonNullable<
  ResultOf<typeof GENERATE_FEEDBACK_REQUEST>['generate_feedback_request']
>;

export const useGenerateFeedbackRequest = () => useFRSMutation(GENERATE_FEEDBACK_REQUEST)[0];
