import { Video } from './video';
import type { VideoPreviewProps } from './video-preview';

export const VideoPreview = ({ uri, style }: VideoPreviewProps) => <Video uri={uri} paused style={style} />;
