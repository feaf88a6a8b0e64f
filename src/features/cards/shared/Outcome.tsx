import { ContactUs, ContactUsTypes, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { ResultPageProps } from '@/core/components/messages/ResultPage'
import { finishJourney } from '@/core/navigation/navigationService'

type Props = ResultPageProps & { action: { label: string; onPress: () => void }; contact?: boolean }

/** The end of a journey: the back key does what its main button does. */
export function Done({ contact, children, onBack, ...page }: Props & { onBack?: () => void }) {
  useBackKey(onBack ?? page.action.onPress)
  return (
    <ResultPage {...page}>
      {children}
      {contact && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
    </ResultPage>
  )
}

/** A refusal. It lies over the filled steps, to which the back key returns. */
export const Failed = ({ contact, children, ...page }: Props) => (
  <ResultPage variant="warning" {...page}>
    {children}
    {contact && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
  </ResultPage>
)

/** To where the journey was opened: mostly the card's page. */
export const backToOpener = () => finishJourney()
