import { buildConfig } from '@/core/config/buildConfig'
import * as routes from '@/core/navigation/routeNames'
import { Env } from '@/core/state/appActions'
import { isOzaApp } from '@/core/utils/segments'
import tokens from './adjustTokens.json'

/**
 * The events for the install-attribution services. Adjust identifies each by a token from the bank's account, one for
 * tests and one for production. In adjustTokens.json the production tokens are still missing, and the test tokens are
 * made up.
 */
type Names<Table> = { readonly [Name in keyof Table]: Name }
const namesOf = <Table extends object>(table: Table) =>
  Object.fromEntries(Object.keys(table).map((name) => [name, name])) as Names<Table>

/** Account opening in the digital brand's app. */
export const AdjustEventCodes = namesOf(tokens.oza)
/** The steps of account opening in the bank's app. */
export const AdjustVelmoraEventCodes = namesOf(tokens.velmora)
/** Digital onboarding, which is measured in production only. */
export const EfrAdjustEventNames = namesOf(tokens.onboarding)
export const EfrAdjustEventCodes: Readonly<Record<string, string | undefined>> = tokens.onboarding

type Tokens = Record<string, { test?: string; prod?: string } | undefined>

function tokenOf(table: Tokens, name: string): string | undefined {
  if (buildConfig.ENV_NAME === Env.PROD) return table[name]?.prod
  return buildConfig.ENV_NAME === Env.DEV || buildConfig.ENV_NAME === Env.UAT ? table[name]?.test : ''
}

/** The token of an event in this build's environment, if it has one. */
export const getActualAdjustEvent = (name: string) => tokenOf(tokens.oza, name)
export const getActualVelmoraAdjustEvent = (name: string) => tokenOf(tokens.velmora, name)

/** Attribution counts real customers of the digital brand only. */
export const shouldFireAdjustEvent = () => isOzaApp() && buildConfig.ENV_NAME === Env.PROD

/** The onboarding screens that send an event when they open. The others report their steps themselves. */
export const EfrAdjustEventScreenMapper: Readonly<Record<string, string | undefined>> = {
  [routes.ROUTE_ONBOARDING_CONTACT_DETAILS]: EfrAdjustEventNames.WContact_info_loaded,
  [routes.ROUTE_ONBOARDING_PRODUCTS_SELECTION]: EfrAdjustEventNames.WProduct_selection_loaded,
  [routes.ROUTE_ONBOARDING_SELECT_TAX_DETAILS]: EfrAdjustEventNames.WTax_details_is_loaded,
  [routes.ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS]: EfrAdjustEventNames.WDelivery_loaded,
  [routes.ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_NAME]: EfrAdjustEventNames.WUsername_loaded,
  [routes.ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD]: EfrAdjustEventNames.WPassword_loaded,
  [routes.ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE]: EfrAdjustEventNames.WCongrats_page_loaded,
}
