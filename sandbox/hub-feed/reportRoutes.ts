/*
 * Offers the categories and reasons for reporting a post, and takes the reports. The app first
 * asks for the categories, then for the reasons of one category, and sends back the id of a
 * reason. Accepted reports are kept on the post itself, and their number decides when the post is
 * hidden.
 */
import {createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {readMultipart, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {publicPost} from './model.ts'

/**
 * Serves both as a label and as the mark of a reason that needs the member's own words, so the
 * comparison in the report handler depends on it.
 */
const OTHER = 'Lainnya'
const REPORTS_THAT_HIDE = 5

const CATEGORIES = [
  {id: '1', label: 'Spam', reasons: ['Iklan berulang', 'Tautan mencurigakan', OTHER]},
  {
    id: '2',
    label: 'Konten tidak pantas',
    reasons: ['Ujaran kebencian', 'Kekerasan', 'Konten dewasa', 'Perundungan', OTHER],
  },
  {id: '3', label: 'Penipuan', reasons: ['Mengajak transaksi di luar Nuvexa', 'Akun palsu']},
  {id: '4', label: OTHER, reasons: [OTHER]},
]

/** A reason's id is the id of its category, followed by its place there: "11", "12", "21". */
const REASONS = CATEGORIES.flatMap(({id, reasons}) =>
  reasons.map((label, index) => ({id: `${id}${index + 1}`, categoryId: id, label})),
)

export const reportRoutes = createArea()

reportRoutes.get('/report/getListReport', c => {
  requireMember(c)
  return ok(
    c,
    CATEGORIES.map(({id, label}) => ({id, keterangan: label})),
  )
})

reportRoutes.get('/report/getReportReason', c => {
  requireMember(c)
  const {id_report} = readQuery(c, ['id_report'])
  const reasons = REASONS.filter(reason => reason.categoryId === id_report)
  return ok(
    c,
    reasons.map(({id, label}) => ({id_content_report_detail: id, keterangan: label})),
  )
})

reportRoutes.post('/report', c => {
  const {id: memberId} = requireMember(c)
  const fields = readMultipart(c, ['id_report_detail', 'report_feed_id'], ['report_other_reason'])
  const post = publicPost(c.var.state, fields.report_feed_id)
  const reason = REASONS.find(({id}) => id === fields.id_report_detail)
  // Reason "13" is the third one under Spam, which is OTHER, so it needs a text. The code below
  // reads `reason.id` and so relies on `refuse` to end the request.
  if (!reason || (reason.label === OTHER && !fields.report_other_reason))
    refuse('Alasan wajib diisi')
  if (post.authorId === memberId) refuse('Kamu tidak bisa melaporkan postinganmu sendiri')
  // One report per member, so that a single member can't reach the limit for hiding alone.
  if (post.reports.some(report => report.memberId === memberId)) {
    refuse('Kamu sudah melaporkan postingan ini')
  }

  post.reports.push({memberId, reasonId: reason.id, otherReason: fields.report_other_reason})
  // With four reports already there, the fifth hides the post in the same request.
  if (post.reports.length >= REPORTS_THAT_HIDE) post.standing = 'hidden'
  return ok(c, {nu_report_feed_id: post.id}, 'Laporan berhasil dikirim')
})
