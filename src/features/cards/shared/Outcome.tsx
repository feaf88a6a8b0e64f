import { ContactUs, ContactUsTypes, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { ResultPageProps } from '@/core/components/messages/ResultPage'
import { finishJourney } from '@/core/navigation/navigationService'

type Props = ResultPageProps & { action: { label: string; onPress: () => void }; contact?: boolean }

/** The end of a journey. The back key does the same as the main button. */
export function Done({ contact, children, onBack, ...page }: Props & { onBack?: () => void }) {
  useBackKey(onBack ?? page.action.onPress)
  return (
    <ResultPage {...page}>
      {children}
      {contact && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
    </ResultPage>
  )
}

/** A refusal. The steps stay open with their input, and the back key returns to them. */
export const Failed = ({ contact, children, ...page }: Props) => (
  <ResultPage variant="warning" {...page}>
    {children}
    {contact && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
  </ResultPage>
)

/** Returns to the screen that opened the journey, usually the card's page. */
export const backToOpener = () => finishJourney()
