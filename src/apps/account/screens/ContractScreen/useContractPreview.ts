import { useEffect, useState } from 'react';
import { client } from '@/core/graphql';
import { showFailure } from '@/core/toast';
import { GET_USER_REVIEW_CONTRACT } from '../../api/contract';

const write = async () => {
  const { data } = await client.mutate({ mutation: GET_USER_REVIEW_CONTRACT });
  return data?.generate_savings_contract_preview?.url ?? '';
};

/** The customer's contract as a document; `url` is "" while there is none. */
export const useContractPreview = () => {
  const [attempt, setAttempt] = useState(1);
  const [preview, setPreview] = useState({ url: '', isLoading: true });
  useEffect(() => {
    let isWanted = true;
    const take = (url: string) => isWanted && setPreview({ url, isLoading: url !== '' });
    write().then(take, (error) => {
      showFailure(error);
      take('');
    });
    return () => {
      isWanted = false;
    };
  }, [attempt]);
  return {
    ...preview,
    showDocument: () => setPreview({ ...preview, isLoading: false }),
    loseDocument: () => setPreview({ url: '', isLoading: false }),
    retry: () => {
      setPreview({ url: '', isLoading: true });
      setAttempt(attempt + 1);
    },
  };
};
