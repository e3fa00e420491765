export const splash = {
  /** The page itself brings its splash, an element with the id "splash", so that it stands before any script. */
  hide() {
    document.getElementById('splash')?.remove();
  },
};
