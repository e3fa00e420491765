window.matchMedia ??= (query: string) =>
  ({
    matches: false,
    media: query,
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  }) as unknown as MediaQueryList;

window.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

window.IntersectionObserver ??= class {
  observe() {}
  disconnect() {}
} as unknown as typeof IntersectionObserver;

window.CSS ??= { supports: () => true } as unknown as typeof CSS;

window.BroadcastChannel ??= class extends EventTarget {
  postMessage() {}
  close() {}
} as unknown as typeof BroadcastChannel;
