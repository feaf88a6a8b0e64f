import { useTexts } from '@/core/i18n/useTexts'
import type { CertificateGroup } from './state'

export function useCounted() {
  const text = useTexts('codes.casa.tavrinor.holecertificates')
  return (count: CertificateGroup['noOfCertificates']) => text('certificates', { count: Number(count ?? 0) })
}
