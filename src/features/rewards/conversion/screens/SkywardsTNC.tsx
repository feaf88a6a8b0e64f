/*
 * Renders the miles terms and adds two numbered clauses, each opening another terms screen.
 */
import type { KeyIn } from '@/core/i18n/textKeys'
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_ORVANA_TNC, ROUTE_POINTS_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TermsPage } from '../../shared/terms'

const text = textsIn('productRewards.skywards')

export default function SkywardsTNC({ navigation }: ScreenProps) {
  type Key = KeyIn<'productRewards.skywards.skwardsTerms'>
  const textOf = (key: Key) => text(`skwardsTerms.${key}`)
  // Builds a clause from its number, subject, linked words and a shared ending. For number 8 the
  // text is "8. ", the subject, the link words inside an h tag, then applyLabel.
  const clause = (number: number, subject: Key, link: Key) =>
    `${number}. ${textOf(subject)} <h>${textOf(link)}</h> ${textOf('applyLabel')}`
  return (
    <TermsPage
      title={textOf('tncLabel')}
      tncType="cards-skywards-terms"
      clauses={[
        { text: clause(8, 'orvanaPointsLabel', 'tncLabel'), onPress: () => navigation.navigate(ROUTE_ORVANA_TNC) },
        { text: clause(9, 'pointsLabel', 'pointsTncLabel'), onPress: () => navigation.navigate(ROUTE_POINTS_TNC) },
      ]}
    />
  )
}
