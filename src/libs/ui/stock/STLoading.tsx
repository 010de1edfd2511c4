import { Loading } from '../templates/Loading';

/** Lies over the screen that draws it while a request of its is under way: nothing below can be pressed. */
export const STLoading = ({ color }: { color?: string }) => <Loading loading useAsViewLayer color={color} />;
