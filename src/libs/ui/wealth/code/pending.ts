// Stands in until the shared hooks are there.
import { useState } from 'react';

export const useReadOTPSMS = () => {
  const [otp] = useState('');
  return { startReadSMS: () => undefined, stopReadSMS: () => undefined, otp };
};

export const useStartChat = () => (_location?: string) => undefined;
