/*
 * Shows a tappable card that opens the football stack with the teenagers' texts and prizes. It
 * renders only for an activated account, and Permission wraps it with the football entitlement
 * key. Words come from the football translation, the picture from the segment's own folder.
 */
import { StyleSheet, View } from 'react-native'
import { Card, Permission, Section, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_FOOTBALL_FEVER_STACK } from '@/core/navigation/routeNames'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { Drawing } from '../shared/pictures'
import { useFootballPictures } from './pictures'
import { footBallEntitlementKey, useFootBallbackTranslation } from './useFootBallConfiguration'

/** The way into the game on a teenager's home. */
export function PimFootballFeverEntryTile({ isAccountActivated }: { isAccountActivated: boolean }) {
  const translate = useFootBallbackTranslation()
  // Shortens the keys: text('title') reads footballFever.entryPoint.dashboard.title.
  const text = (key: string) => translate(`footballFever.entryPoint.dashboard.${key}`)
  const { entry } = useFootballPictures()
  const ink = inkOf(useTheme(), 'action')
  // This check has to stay below the hooks. React needs the same hooks on each render, and the
  // account can become activated while the tile is mounted.
  if (!isAccountActivated) return null
  return (
    <Permission restrictKeys={footBallEntitlementKey}>
      <Section title={text('header')}>
        <Card.Base
          flat
          border
          style={styles.card}
          onPress={() => navigate(ROUTE_FOOTBALL_FEVER_STACK, { isOzaPim: true })}
        >
          <View style={styles.words}>
            <Text variant="subtitle2">{text('title')}</Text>
            <Text variant="paragraph5" grey>
              {text('message')}
            </Text>
            <Text variant="buttonLink2" color={ink}>
              {text('info')}
            </Text>
          </View>
          <Drawing uri={entry} width={88} height={88} />
        </Card.Base>
      </Section>
    </Permission>
  )
}

/**
 * The words take up the width that the 88-wide picture leaves.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: spacing.xs },
})
