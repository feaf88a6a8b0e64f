import { useTranslation } from 'react-i18next'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { CTAItem, Icon } from '@/core/components'
import { HandHeartIcon } from '@/core/components/icons/drawings'
import { useEntitlement } from '@/core/session/useEntitlement'
import { organisationKeys } from '../state'
import '../texts'

/** Invites the customer to donate. Hidden if all organisations are restricted. */
export function CharityTile({ onSelect }: { onSelect: () => void }) {
  const { t } = useTranslation()
  const { isRestrictedKeys } = useEntitlement()
  if (Object.values(organisationKeys).every(isRestrictedKeys)) return null
  return (
    <CTAItem
      text={t('charity.everyContributionCounts')}
      subText={t('charity.payTowardsToCharity')}
      icon={
        <Icon chip>
          <HandHeartIcon />
        </Icon>
      }
      analyticsId={ClickEventCodes.CHARITY}
      onSelect={onSelect}
    />
  )
}
