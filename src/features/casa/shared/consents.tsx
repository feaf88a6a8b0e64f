import { useState } from 'react'
import { View } from 'react-native'
import { currentLanguage } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { pageUrl } from '@/core/utils/pageUrl'
import { useSegment } from './segment'
import { type KeyFactsKey, RenderPrivacyNotice } from './termsLinks'

type Box = { value: boolean; onChange: (isTicked: boolean) => void }

function TermsConsentCheckbox({ tncURL, ...box }: Box & { tncURL: string }) {
  const text = useTexts('codes.casa.common')
  // In Arabic, "and" is written together with the next word.
  const and = text('and') + (currentLanguage() === 'ar' ? '' : ' ')
  return (
    <ConsentLine
      {...box}
      text={`${text('tnc.tncPart1')} <terms>${text('tnc.tncPart2')}</terms> ${and}<privacy>${text('tnc.privacyNotice')}</privacy>`}
      links={{ terms: tncURL, privacy: RenderPrivacyNotice() }}
    />
  )
}

function KfsConsentCheckbox({ keyFacts, ...box }: Box & { keyFacts: KeyFactsKey }) {
  const text = useTexts('codes.casa.common')
  return (
    <ConsentLine {...box} text={text('requestYouThroughTheKeyFactsStatement')} links={{ kfs: pageUrl(keyFacts) }} />
  )
}

type Wanted = {
  /** Returns the terms for the customer's segment. */
  terms?: (segment: string) => string | false
  /** The product's key facts statement. */
  keyFacts?: KeyFactsKey
}

/** The consent checkboxes before an order, and whether all are ticked. */
export function useConsents({ terms, keyFacts }: Wanted) {
  const { segment } = useSegment()
  const [hasTerms, setHasTerms] = useState(false)
  const [hasFacts, setHasFacts] = useState(false)
  const tncURL = terms?.(segment)
  return {
    isGiven: (!terms || hasTerms) && (!keyFacts || hasFacts),
    boxes: (
      <View>
        {!!keyFacts && <KfsConsentCheckbox keyFacts={keyFacts} value={hasFacts} onChange={setHasFacts} />}
        {!!tncURL && <TermsConsentCheckbox tncURL={tncURL} value={hasTerms} onChange={setHasTerms} />}
      </View>
    ),
  }
}
