/*
 * Shows the certificate supplied by useCertificate with its start number, end number and present
 * value.
 */
import { AppHeader, Layout, UIView } from '@/core/components'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { detailActions } from '../components/detailActions'
import { useCertificate } from '../useCertificate'

/** The certificates are sold in English only. */
export default function VTCDetail() {
  // The rest object carries the fields not named here, so they reach the view under their own
  // names.
  const { presentValue, currency, ...numbers } = useCertificate()
  // The value is already text when it enters info. The action labels come from a small lookup,
  // where info gives "Info"; a name missing from it would give undefined.
  const value = getCurrencyFormattedString(presentValue, currency)
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.VTCDetail
        info={{ ...numbers, presentValue: value, title: 'Velmora Tavrinor Certificate', desc: '' }}
        labels={{
          primaryLabel: 'Certificate Start Number',
          secondaryLabel: 'Certificate End Number',
          tertiaryLabel: 'Present Value',
        }}
        actions={detailActions((name) => ({ info: 'Info', security: 'Security', others: 'Others' })[name])}
      />
    </Layout.Scrollable>
  )
}
