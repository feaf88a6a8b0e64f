import { Industries } from '../components/Industries'
import '../texts'

const HighRiskBusiness = () => <Industries step="business" heading={'codes.kyc.highRisk.question'} />

export default HighRiskBusiness
