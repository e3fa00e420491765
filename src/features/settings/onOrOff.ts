/** The same in all languages. */
export const onOrOff = (isOn: boolean) => (isOn ? 'ON' : 'OFF');
