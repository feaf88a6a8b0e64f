import { Icon } from '@/core/components'
import { BellIcon, CheckIcon, ClockIcon, CloseIcon } from '@/core/components/icons/drawings'
import { TaskStatusTypes } from '../../shared/constants'
import { StatusChip } from '../components/StatusChip'

export function getIconByTaskStatus(status: TaskStatusTypes) {
  if (status === TaskStatusTypes.IN_PROGRESS)
    return (
      <Icon chip>
        <ClockIcon />
      </Icon>
    )
  if (status === TaskStatusTypes.COMPLETED)
    return (
      <StatusChip tone="warning">
        <BellIcon />
      </StatusChip>
    )
  if (status === TaskStatusTypes.APPROVED)
    return (
      <StatusChip tone="success">
        <CheckIcon />
      </StatusChip>
    )
  return (
    <StatusChip tone="error">
      <CloseIcon />
    </StatusChip>
  )
}
