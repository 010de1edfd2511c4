export { FBIcon as FABFacebookIcon } from './FBIcon';
