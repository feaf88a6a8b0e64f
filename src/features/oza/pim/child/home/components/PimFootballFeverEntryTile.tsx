import { Permission, Section } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_FOOTBALL_FEVER_STACK } from '@/core/navigation/routeNames'
import { useFootballPictures } from '@/features/campaigns/football/pictures'
import '@/features/campaigns/football/texts'
import {
  footBallEntitlementKey,
  useFootBallbackTranslation,
} from '@/features/campaigns/football/useFootBallConfiguration'
import { Drawing } from '@/features/campaigns/shared/pictures'
import { RectangularCard } from '../../components/cards'

/** Opens the game from a teenager's home page. */
export function PimFootballFeverEntryTile({ isAccountActivated }: { isAccountActivated: boolean }) {
  const translate = useFootBallbackTranslation()
  const text = (key: KeyIn<'footballFever.entryPoint.dashboard'>) =>
    translate(`footballFever.entryPoint.dashboard.${key}`)
  const { entry } = useFootballPictures()
  if (!isAccountActivated) return null
  return (
    <Permission restrictKeys={footBallEntitlementKey}>
      <Section title={text('header')}>
        <RectangularCard
          title={text('title')}
          message={text('message')}
          extraInfo={text('info')}
          image={<Drawing uri={entry} width={88} height={88} />}
          onPress={() => navigate(ROUTE_FOOTBALL_FEVER_STACK, { isOzaPim: true })}
        />
      </Section>
    </Permission>
  )
}
