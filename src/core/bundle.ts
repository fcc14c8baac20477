/** Every asset of the game lives in the bundle "res". */
export const getBundleUrl = (url: string) => ({ bundleName: 'res', url })
