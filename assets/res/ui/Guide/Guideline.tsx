import { Guideline } from '@/ui/guide/guideline'

export default <Guideline />
