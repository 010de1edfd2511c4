const [page] = (globalThis.performance?.getEntriesByType?.('navigation') ??
  []) as PerformanceNavigationTiming[];

/** A browser opens six to a server, unless the protocol sends everything over one. */
export const hasFewConnections: boolean = !/^h[23]/.test(page?.nextHopProtocol ?? '');
