/*
 * Lets the child pick one kind of goal from a grid of tiles and carries that choice to the details
 * step. The choice lives in local state and is undefined at first. It drives the look of each
 * tile, the state of the button and the route parameter that becomes the goal's category.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ImageBackground, StyleSheet, View } from 'react-native'
import { LottieUrlView, Page, Text, Touchable } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_CREATE_GOALS_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import type { ChildGoalCategories } from '../../../shared/constants'
import { getNewGoalTypes } from '../../../shared/goalProgress'

export default function PimChildSelectGoalScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.child.goals.create.selectGoal')
  const theme = useTheme()
  const [type, setType] = useState<ChildGoalCategories>()
  // Laid over the base tile style for the chosen kind only. The tile's picture is made fully
  // transparent at the same time, since it would otherwise cover this background colour.
  const chosen = { backgroundColor: theme.get('primary.300'), borderColor: theme.get('accent') }
  // Does nothing while no kind is chosen. The check also narrows the type, as the details step
  // needs a defined category.
  const next = () => type && navigation.navigate(ROUTE_PIMCHILD_CREATE_GOALS_DETAILS, { type })
  return (
    <Page
      title={text('title')}
      heading={text('heading')}
      action={{ label: text('bottomCta'), onPress: next, disabled: !type }}
    >
      <View role="radiogroup" aria-label={text('heading')} style={styles.grid}>
        {getNewGoalTypes(t).map((kind) => {
          const isChosen = kind.type === type
          // The animation's key changes between "true" and "false" with the choice, so React
          // mounts it anew. A tile that gets chosen starts playing afresh, and one that loses the
          // choice is replaced by an animation that does not start by itself.
          return (
            <Touchable
              key={kind.id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => setType(kind.type)}
              style={styles.kind}
            >
              <ImageBackground
                aria-hidden
                source={{ uri: kind.bgUrl }}
                imageStyle={isChosen && styles.hidden}
                style={[styles.tile, isChosen && chosen]}
              >
                <LottieUrlView
                  key={String(isChosen)}
                  url={kind.url}
                  autoPlay={isChosen}
                  loader={null}
                  style={styles.film}
                />
              </ImageBackground>
              <Text variant={isChosen ? 'caption1' : 'paragraph4'} grey={!isChosen} align="center">
                {kind.text}
              </Text>
            </Touchable>
          )
        })}
      </View>
    </Page>
  )
}

/**
 * Three tiles of 30% take 90% of a row, and the other 10% becomes two gaps of 5%; a fourth tile
 * would need 120% and wraps. The tile has its 2-point border at all times, so choosing it changes
 * the colour without shifting the layout.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.md },
  kind: { width: '30%', gap: spacing.xs },
  tile: {
    aspectRatio: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: '#ffffff',
    borderRadius: radius.xl,
  },
  hidden: { opacity: 0 },
  film: { width: 68, height: 68 },
})
