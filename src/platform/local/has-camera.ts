/** Whether there is a camera at all, which a browser tells unasked. The address ?film does without it. */
export const hasCamera = async () => {
  if (location.search.includes('film')) return false;
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
  return devices.some(({ kind }) => kind === 'videoinput');
};
