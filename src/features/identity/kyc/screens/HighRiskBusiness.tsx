import { IndustriesQuestion } from '../components/IndustriesQuestion'

const HighRiskBusiness = () => <IndustriesQuestion step="business" heading={'codes.kyc.highRisk.question'} />

export default HighRiskBusiness
