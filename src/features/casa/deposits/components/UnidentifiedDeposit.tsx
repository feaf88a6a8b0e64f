import { ContactUs, ContactUsTypes, FailedState, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'

/** The bank hasn't told the number by which it would know the deposit that an order is about. */
export function UnidentifiedDeposit({ title }: { title: string }) {
  const text = useTexts('codes.casa.deposits.unidentified')
  return (
    <Page title={title}>
      <FailedState title={text('title')} text={text('text')} />
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
    </Page>
  )
}
