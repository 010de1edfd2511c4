/*
 * Stands one Folder drawing on the pale ground that scene paints first.
 */
import { Folder } from '../drawings/Folder';
import { scene } from './base/scene';

export const STEmptyFolderIcon = scene(() => <Folder x={34} y={36} size={92} />);
