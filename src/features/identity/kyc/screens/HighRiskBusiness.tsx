import { IndustriesQuestion } from '../components/IndustriesQuestion'
import '../texts'

const HighRiskBusiness = () => <IndustriesQuestion step="business" heading={'codes.kyc.highRisk.question'} />

export default HighRiskBusiness
