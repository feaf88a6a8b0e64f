import { StyleSheet } from 'react-native'
import { Page, Touchable } from '@/core/components'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { translate } from '@/core/i18n/texts'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { FETCH_REWARDS_CHILDREN_TERMS, useChildren } from './content'
import { Emphasised } from './Emphasised'

type Clause = { text: string; onPress: () => void }

/** Terms from the content system, followed by clauses that link to further terms. */
export function TermsPage({ title, tncType, clauses = [] }: { title: string; tncType: string; clauses?: Clause[] }) {
  return (
    <Page title={title} isTextOnly>
      <TNCViewer tncType={tncType} />
      {clauses.map(({ text, onPress }) => (
        <Touchable key={text} role="link" onPress={onPress} style={styles.clause}>
          <Emphasised text={text} />
        </Touchable>
      ))}
    </Page>
  )
}

type PartnerProps = { title: string; tncType: string; childrenCmsId: string; onOpen: (termsCmsKey: string) => void }

export function PartnerTerms({ childrenCmsId, onOpen, ...page }: PartnerProps) {
  const { items } = useChildren(FETCH_REWARDS_CHILDREN_TERMS, childrenCmsId)
  return (
    <TermsPage
      {...page}
      clauses={items.map(({ title, termsCmsKey }) => ({ text: title, onPress: () => onOpen(termsCmsKey) }))}
    />
  )
}

/** Shown above the button that confirms a redemption. */
export const TermsNote = ({ onPress }: { onPress: () => void }) => (
  <Touchable role="link" onPress={onPress} style={styles.clause}>
    <Emphasised text={translate('productRewards.termsNote')} />
  </Touchable>
)

const styles = StyleSheet.create({
  clause: { minHeight: TOUCH_TARGET, justifyContent: 'center', paddingVertical: spacing.sm },
})
