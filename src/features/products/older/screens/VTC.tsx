/*
 * Shows the certificate selected in the Redux store, as a summary and as information rows. Both
 * screens use the same hook, which replaces a missing selection with an empty object. Nothing is
 * fetched here, and the labels are literals instead of translated texts.
 */
import { AppHeader, Layout, UIView } from '@/core/components'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { InfoPage } from '../components/InfoPage'

/**
 * All fields are optional, so the empty object used for no selection fits the type.
 */
type Certificate = {
  certificateStartNum?: string
  certificateEndNum?: string
  presentValue?: Amount
  currency?: string
}

const useCertificate = (): Certificate => useAppSelector((state) => state.products.vtc.selected) ?? {}

/** The certificates are sold in English only. */
export function VTCDetail() {
  // Separates the value and its currency for formatting; the rest holds the start and end numbers,
  // which reach the view under their own field names.
  const { presentValue, currency, ...numbers } = useCertificate()
  // The formatted text replaces the raw presentValue in info, and currency is not passed on
  // separately.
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
        actions={['Info', 'Security', 'Others'].map((actionLabel) => ({ actionLabel }))}
      />
    </Layout.Scrollable>
  )
}

export function VTCInfo() {
  const { fullName } = useSession().sessionInfo
  const { certificateStartNum = '', certificateEndNum = '' } = useCertificate()
  // The set drops a repeated number and the filter drops empty ones: 1001 and 1005 give "1001 -
  // 1005", 1001 twice gives "1001", and two missing numbers give an empty text.
  const numbers = [...new Set([certificateStartNum, certificateEndNum])].filter(Boolean).join(' - ')
  return (
    <InfoPage
      title="Certificate Info"
      rows={[
        ['Certificate Holder Name', fullName],
        ['Certificate Number', numbers],
      ]}
    />
  )
}
