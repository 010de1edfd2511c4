export { CameraIcon as STCameraIcon } from './CameraIcon';
