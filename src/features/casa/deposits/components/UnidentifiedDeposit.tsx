import { ContactUs, ContactUsTypes, ErrorState, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'

/** Shown when the bank hasn't returned the deposit's reference number, which every order needs. */
export function UnidentifiedDeposit({ title }: { title: string }) {
  const text = useTexts('codes.casa.deposits.unidentified')
  return (
    <Page title={title}>
      <ErrorState title={text('title')} text={text('text')} />
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
    </Page>
  )
}
