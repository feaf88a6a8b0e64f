/*
 * Lists the holder's name from the session and the number or number range of the certificate.
 */
import { useSession } from '@/core/session/useSession'
import { InfoPage } from '../components/InfoPage'
import { useCertificate } from '../useCertificate'

export default function VTCInfo() {
  const { fullName } = useSession().sessionInfo
  const { certificateStartNum = '', certificateEndNum = '' } = useCertificate()
  // Start 2001 and end 2004 give "2001 - 2004"; equal numbers, or only one present, give a single
  // number without a dash.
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
