import loadSettings from './load'

export const sandbox = loadSettings({})
export const sandboxBank = new URL(sandbox.API_URL!).origin

/** Replaces the sandbox's addresses and numbers with others that don't exist either. */
const madeUp = (value: string) =>
  value
    .replaceAll(sandboxBank, 'https://bank.test')
    .replaceAll('.example', '.test')
    .replaceAll(' 000 0', ' 0')
    .replaceAll(/\d%/g, '7%')

/** Settings like a release's, for the checks of what a release contains and refuses. */
export const madeUpRelease: Record<string, string> = {
  ...Object.fromEntries(Object.entries(sandbox).map(([key, value]) => [key, madeUp(value)])),
  ENV_NAME: 'prod',
  KAVO_CARD_LIMITS: '7,000 7; 700 7',
  KAVO_GOLD_CARD_LIMITS: '7,000 7; 700 7',
  BRANCHES: '1 | One | واحد',
  SWIFT_CODE: 'MADEUPAE',
  REWARDS_PARTNERS_ITEM: '{11111111-1111-4111-8111-111111111111}',
  REWARDS_VOUCHER_TEMPLATE: '{22222222-2222-4222-8222-222222222222}',
  VELMORA_UAEFTS_CODE: '000',
  VELMORA_PROVIDER_NO: 'A00',
  MOB_CHANNEL_NAME: 'MADE_UP_APP',
  CHANNEL_ID: 'MADE_UP_ONBOARDING',
  DEFAULT_PASS_PHRASE: 'R'.repeat(34),
  DEVICE_PHRASE: 'R'.repeat(16),
  DEFAULT_CASA_AUTH_TOKEN: '11111111-1111-4111-8111-111111111111',
  VEVO_TENANT_ID: 'made-up',
  PLACES_API_KEY: 'made-up',
  RECAPTCHA_KEY: 'made-up',
}
