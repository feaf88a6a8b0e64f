import { BENE_EDIT_NICKNAME } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import EditNickName from './EditNickName'
import { beneficiaryNicknameRoutes } from './routes'
import '../texts'

export default stack(beneficiaryNicknameRoutes, { [BENE_EDIT_NICKNAME]: EditNickName })
