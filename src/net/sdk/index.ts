import { urlConfig } from '../urlConfig'
import { Android_SDK } from './androidSdk'
import { SDK } from './sdk'

export { Android_SDK } from './androidSdk'
export { ACCOUNT, type LoginResult, SDK, type ShareOrigin } from './sdk'
export { TG_SDK } from './tgSdk'

/** The platform that this build runs on. */
export const sdk: SDK = urlConfig.isOpenSDK ? new Android_SDK() : new SDK()
