import type { ReactElement } from 'react'
import { BankLogoChip, Icon } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BankIcon,
  BanknoteIcon,
  ChartIcon,
  GlobeIcon,
  SearchIcon,
  SendIcon,
  SmartphoneIcon,
  SwapIcon,
  UsersIcon,
} from '@/core/components/icons/drawings'
import { TransferType } from './vocabulary'

const chip = (drawing: ReactElement<DrawingProps>) => <Icon chip>{drawing}</Icon>

export const IconForTransferType: Record<TransferType, ReactElement> = {
  [TransferType.WITHIN_VELMORA]: <BankLogoChip />,
  [TransferType.WITHIN_CIF]: chip(<SwapIcon />),
  [TransferType.LOCAL]: chip(<BankIcon />),
  [TransferType.NON_AED_LOCAL]: chip(<BanknoteIcon />),
  [TransferType.M2M]: chip(<SmartphoneIcon />),
  [TransferType.INTERNATIONAL]: chip(<GlobeIcon />),
  [TransferType.QUICK_REMIT]: chip(<SendIcon />),
  [TransferType.QRDASHBOARD]: chip(<ChartIcon />),
  [TransferType.SWIFTGPI]: chip(<SearchIcon />),
  [TransferType.VIEWBENEFICIARY]: chip(<UsersIcon />),
}
