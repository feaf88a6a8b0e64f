import { type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Icon, Spacer, Text, Touchable } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { openOutside } from '@/core/platform/openOutside'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { makeStyles } from '@/core/theme/theme'
import { OfferCarousel } from '../components/OfferCarousel'
import { getActionKeys, type Offer, OzaOffers } from '../offers'
import { reportOfferPress } from '../reportOfferPress'
import { fetchCustomerStories } from '../state'
import { useOzaOffers } from '../useOffers'
import { embedAddress, storyVideoId } from '../videos'
import { OfferSection } from './OfferSection'
import type { SectionProps } from './types'

const kind = OzaOffers.CUSTOMER_STORIES
const WIDTH = 88
const nothing = () => {}

/** Videos in which customers tell their stories. */
export function CustomerStoriesSection({
  navigation,
  toAddNewStory = nothing,
}: SectionProps & { toAddNewStory?: () => void }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const isWithheld = useEntitlement().isRestrictedKeys(getActionKeys(kind))
  const own = useOzaOffers(({ customerStories }) => customerStories)
  const stories = useLast(own.response)
  const isAwaited = useIsLoading(own)

  useOnFocus(() => {
    if (!isWithheld && !own.response && !own.loading)
      dispatch(fetchCustomerStories({ offerType: kind, customerStoriesData: {} }))
  })

  const play = (story: Offer) => {
    reportOfferPress(kind, story)
    const id = storyVideoId(story.externalURL)
    if (id) navigation.navigate(ROUTE_WEBVIEW_LOAED, { title: story.offerTitle, url: embedAddress(id) })
    // The player doesn't support this URL, but the browser may.
    else if (story.externalURL?.startsWith('https://')) openOutside(story.externalURL)
  }

  return (
    <OfferSection
      kind={kind}
      title={t('codes.oza.dashboard.customerStories.title')}
      isWaiting={!stories && !isWithheld && isAwaited}
      waitingHeight={112}
      isEmpty={!stories}
    >
      <OfferCarousel
        data={[undefined, ...(stories ?? [])]}
        separatorSpacerSize="sm"
        length={WIDTH}
        offset={WIDTH + spacing.sm}
        contentContainerStyle={styles.row}
        renderItem={({ item }) =>
          item ? (
            <CustomerStoryTile story={item} onPress={() => play(item)} />
          ) : (
            <StoryColumn caption={t('codes.oza.dashboard.addStory')} onPress={toAddNewStory}>
              <Icon chip chipSize={CIRCLE}>
                <PlusIcon />
              </Icon>
            </StoryColumn>
          )
        }
      />
    </OfferSection>
  )
}

const CIRCLE = 72

const StoryColumn = ({
  caption,
  onPress,
  children,
}: {
  caption?: string
  onPress: () => void
  children: ReactNode
}) => (
  <Touchable onPress={onPress} style={styles.column}>
    {children}
    <Spacer size="sm" />
    <Text variant="paragraph5" align="center" numberOfLines={2}>
      {caption}
    </Text>
  </Touchable>
)

function CustomerStoryTile({ story, onPress }: { story: Offer; onPress: () => void }) {
  const rings = useRings()
  return (
    <StoryColumn caption={story.offerTitle} onPress={onPress}>
      <View style={rings.ring}>
        <Image source={{ uri: story.thumbnail }} style={styles.face} />
      </View>
    </StoryColumn>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: GUTTER - (WIDTH - CIRCLE) / 2 },
  column: { width: WIDTH, alignItems: 'center' },
  face: { flex: 1, borderRadius: radius.round },
})

const useRings = makeStyles((theme) =>
  StyleSheet.create({
    ring: {
      width: CIRCLE,
      height: CIRCLE,
      padding: 3,
      borderWidth: 2.5,
      borderColor: theme.get('primary'),
      borderRadius: radius.round,
    },
  }),
)
