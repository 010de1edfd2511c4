import { useState } from 'react';
import { TooltipPopup } from '../templates/TooltipPopup';

/** One dialog for all explanations of a section. */
export const useExplanation = () => {
  const [shown, setShown] = useState({ visible: false, title: '', description: '' });
  return {
    /** Takes texts' keys. */
    explain: (title: string, description: string) => setShown({ visible: true, title, description }),
    explanation: <TooltipPopup {...shown} onClose={() => setShown({ ...shown, visible: false })} />,
  };
};
