import { useTranslation } from 'react-i18next'
import { Text } from '@/core/components'
import { ROUTE_CASA_VALIDATE_USER_VTC_STATUS } from '@/core/navigation/routeNames'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { PictureCard } from '../components/PictureCard'
import { type CertificateCard, getActionKeys, OzaOffers } from '../offers'
import { reportOfferPress } from '../reportOfferPress'
import { AccountStatusForOffers } from '../state'
import { useOzaOffers } from '../useOffers'
import { OfferSection } from './OfferSection'
import type { SectionProps } from './types'

const kind = OzaOffers.VTC

/** The next draw of the prize certificates. The home page fetches its data. */
export function VtcOffersSection({ navigation }: SectionProps) {
  const { t } = useTranslation()
  const { isRestrictedKeys } = useEntitlement()
  const { accountStatus } = useOzaOffers(({ init }) => init)
  const status = useOzaOffers(({ vtcOffers }) => vtcOffers.status)
  const [card] = useLast(status.response) ?? []
  const isAwaited = useIsLoading(status)

  const open = () => {
    reportOfferPress(kind, {})
    navigation.navigate(ROUTE_CASA_VALIDATE_USER_VTC_STATUS)
  }

  return (
    <OfferSection
      kind={kind}
      title={t('codes.oza.dashboard.vtcOffers.title')}
      isWaiting={
        !card &&
        isAwaited &&
        accountStatus !== AccountStatusForOffers.NOT_YET_ACTIVATED &&
        !isRestrictedKeys(getActionKeys(kind))
      }
      waitingHeight={272}
      isEmpty={!card}
    >
      {card && <VtcOfferCard card={card} onPress={open} />}
    </OfferSection>
  )
}

const VtcOfferCard = ({ card, onPress }: { card: CertificateCard; onPress: () => void }) => (
  <PictureCard picture={card.image} onPress={onPress}>
    <Text variant="subtitle2">{card.title}</Text>
    <Text variant="paragraph4" grey>
      {card.subtitle}
    </Text>
  </PictureCard>
)
