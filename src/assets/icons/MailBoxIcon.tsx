/*
 * Stands one Mailbox drawing on the pale ground that scene paints first.
 */
import { Mailbox } from '../drawings/Mailbox';
import { scene } from './base/scene';

export const MailBoxIcon = scene(() => <Mailbox x={36} y={40} size={92} />);
