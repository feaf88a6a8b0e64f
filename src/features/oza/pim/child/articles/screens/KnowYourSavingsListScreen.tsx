import { StyleSheet } from 'react-native'
import { ListPage, Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_KYS_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { gql, useCmsQuery, withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { Article } from '../../routes'
import { Cover } from '../components/Cover'

// The content system spells it "shotrtDesc".
const FETCH_PIM_KNOW_YOUR_SAVINGS = gql`
  query KnowYourSavings($lang: String!) {
    search(rootItem: "/pim/know-your-savings", language: $lang) {
      results {
        items {
          item {
            title: field(name: "title") { value }
            imageUrl: field(name: "imageUrl") { value }
            shotrtDesc: field(name: "shotrtDesc") { value }
            detailedDesc: field(name: "detailedDesc") { value }
          }
        }
      }
    }
  }
`

type Hit = { item?: Record<string, { value?: string } | undefined> }

const articleOf = ({ item = {} }: Hit): Article => ({
  title: item.title?.value ?? '',
  imageUrl: item.imageUrl?.value ?? '',
  shortDesc: item.shotrtDesc?.value ?? '',
  detailedDesc: item.detailedDesc?.value ?? '',
})

function Articles({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.child.kys.landing')
  const lang = useAppSelector((state) => state.app.setup.lang)
  const { data, loading, error, retry } = useCmsQuery<Hit[]>(FETCH_PIM_KNOW_YOUR_SAVINGS, {
    variables: { lang },
  })
  return (
    <ListPage
      cards
      title={text('title')}
      state={{ response: data?.map(articleOf), loading, error, retry }}
      row={(article: Article) => (
        <Touchable style={styles.article} onPress={() => navigation.navigate(ROUTE_KYS_DETAILS, { article })}>
          <Cover uri={article.imageUrl} />
          <Text variant="subtitle1Bold">{article.title}</Text>
          <Text grey>{article.shortDesc}</Text>
        </Touchable>
      )}
    />
  )
}

const styles = StyleSheet.create({ article: { gap: spacing.xs, paddingBottom: spacing.sm } })

const KnowYourSavingsListScreen = withGraphQLClient(Articles)

export default KnowYourSavingsListScreen
