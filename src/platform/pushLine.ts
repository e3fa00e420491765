export { readPushes as openPushLine } from './pushStream';
