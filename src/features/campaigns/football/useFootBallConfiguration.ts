import { useTranslation } from 'react-i18next'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { THEMES } from '@/themes/segments'
import { canLeadSave, fetchFootballFeverConfiguration, fetchFootballFeverEligibility } from './state'
import './texts'

export const footBallEntitlementKey = [ActionKeys.FOOTBALL_FEVER_OZA_PIM_VIEW]

/** Fetches the game's rules and the available attempts, unless the customer has no access to the campaign. */
export function useFootBallConfiguration() {
  const isFootBallRestricted = useEntitlement().isRestrictedKeys(footBallEntitlementKey)
  const skip = isFootBallRestricted
  const pending = useRead(fetchFootballFeverEligibility, undefined, { skip })
  const config = useRead(fetchFootballFeverConfiguration, undefined, { skip })
  return {
    ...config.response,
    isFootBallRestricted,
    pendingTransactions: pending.response ?? [],
    loading: pending.loading || config.loading,
    error: pending.error ?? config.error,
    canLeadSave: !pending.loading && canLeadSave(pending, config.response ?? {}),
    fetchGameConfigAndEligibity: () => {
      pending.retry()
      config.retry()
    },
  }
}

/** Teenagers have their own texts, stored under the name of their segment. */
export function useFootBallbackTranslation() {
  const { t } = useTranslation()
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  return ((key: TextKey, values = {}) =>
    segment === THEMES.OZA_PIM
      ? t(`FOOTBALL_GAME_${segment}:${key as string}` as TextKey, values)
      : t(key, values)) as Translate
}
