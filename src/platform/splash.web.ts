/** Longer than this nobody waits for letters. */
const LONGEST_WAIT = 1_000;

export const splash = {
  /**
   * The page itself brings its splash, an element with the id "splash", so that it stands before any script.
   * It stays until the first screen has its letters: Korean, Japanese and Chinese ones are fetched as they are shown.
   */
  hide() {
    const remove = () => {
      document.getElementById('splash')?.remove();
    };
    if (document.fonts?.status !== 'loading') return remove();
    document.fonts.ready.then(remove);
    setTimeout(remove, LONGEST_WAIT);
  },
};
