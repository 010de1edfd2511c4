export { localCloudDocuments as cloudDocuments } from './local/cloud-documents';
