/*
 * Builds the stack for the nickname routes, with EditNickName as its one screen.
 */
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { beneficiaryNicknameRoutes } from './routes'
import EditNickName from './screens/EditNickName'

export default stack(beneficiaryNicknameRoutes, { [names.BENE_EDIT_NICKNAME]: EditNickName })
