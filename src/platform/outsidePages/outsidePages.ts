import {request, ServiceError, serviceUrl} from '../common/http/request'
import type {OutsidePage, OutsidePages} from './contract'

/** A browser may not read another site's page, so a service does. */
export const outsidePages: OutsidePages = {
  async read(url, timeLimitMs) {
    const answer = await request(serviceUrl(`/pages?url=${encodeURIComponent(url)}`), {timeLimitMs})
    if (!answer.ok) throw new ServiceError(answer.status)
    const {contentType = '', text = ''} = JSON.parse(answer.text) as Partial<OutsidePage>
    return {contentType, text}
  },
}
