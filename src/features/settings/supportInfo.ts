/*
 * Puts language, couple code, time zone, device and app version into one block of text.
 */
import { device } from '#/platform/device';
import { getTimeZone } from '#/platform/timeZone';

type User = { language: string; coupleCode: string; nickname: string; version: string };

/** What support asks for first, to be pasted into a mail. Its tools read these very lines. */
export const supportInfo = ({ language, coupleCode, nickname, version }: User) => {
  // Order, blank lines and even the space after "Couple Code:" belong to the format.
  const facts = [
    'Language:',
    language,
    '',
    'Couple Code: ',
    coupleCode,
    '',
    `Timezone: ${getTimeZone()}`,
    '',
    `User: ${nickname}`,
    '',
    `Model: ${device.model}`,
    '',
    `System: ${device.systemName}`,
    '',
    `OSVer: ${device.systemVersion}`,
    '',
    `Ver: ${version}`,
  ];
  // An empty string is returned as it is, so separators stay blank instead of becoming eight
  // spaces.
  const indent = (line: string) => line && `        ${line}`;
  return [
    '',
    '===Basic Information===',
    '',
    '',
    ...facts.map(indent),
    ',',
    indent(`Build Number: ${device.buildNumber}`),
    '',
    '',
  ].join('\n');
};
