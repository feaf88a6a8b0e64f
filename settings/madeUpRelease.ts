import loadSettings from './load'

export const sandbox = loadSettings({})
export const sandboxBank = new URL(sandbox.API_URL!).origin

export const madeUpSecrets = {
  DEFAULT_PASS_PHRASE: 'R'.repeat(34),
  DEVICE_PHRASE: 'R'.repeat(16),
  DEFAULT_CASA_AUTH_TOKEN: '11111111-1111-4111-8111-111111111111',
}

const madeUp = (value: string) => value.replace(sandboxBank, 'https://bank.example').replace(/^sandbox$/, 'made-up')

/** Settings that pass for a release's and open nothing, for the checks of what a release holds and refuses. */
export const madeUpRelease = {
  ...Object.fromEntries(Object.entries(sandbox).map(([key, value]) => [key, madeUp(value)])),
  ...madeUpSecrets,
  ENV_NAME: 'prod',
}
