import { useAppSelector } from '@/core/state/useAppSelector'
import type { Amount } from '@/core/utils/amounts'

type Certificate = {
  certificateStartNum?: string
  certificateEndNum?: string
  presentValue?: Amount
  currency?: string
}

export const useCertificate = (): Certificate => useAppSelector((state) => state.products.vtc.selected) ?? {}
