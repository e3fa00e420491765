/** The id as the analytics services know it: a global id is the Base64 text of "Type:id". */
export const plainIdOf = (globalId = '') => {
  try {
    return atob(globalId).replace(/^[^:]*:?/, '');
  } catch {
    return '';
  }
};
