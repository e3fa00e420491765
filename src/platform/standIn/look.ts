/** The look of the phone itself: plain and grey, so that nobody takes it for Pairlo. */
export const PHONE = {
  /** The app's own fonts stand in where a browser has none for Korean, Japanese or Chinese. */
  font: 'system-ui, -apple-system, "Segoe UI", Roboto, sans-serif, GyeonggiBatangR, GyeonggiBatangB, Mamelon-4-Hi-Regular, huninn_abridged-regular',
  paper: '#f2f2f2',
  white: '#ffffff',
  grey: '#e5e5e5',
  line: '#c6c6c6',
  text: '#000000',
  faintText: '#6c6c6c',
  blue: '#0066cc',
  red: '#d70015',
  shade: 'rgba(0, 0, 0, 0.35)',
};
