const {AndroidConfig, CodeGenerator, withMainActivity} = require('expo/config-plugins')

const DROP_OLD_INTENT = `
    val isFromRecents = ((intent?.flags ?: 0) and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) intent = Intent(Intent.ACTION_MAIN)`

const KEEP_NEW_INTENT = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`

/**
 * The libraries read from the activity's intent which link or push message has opened the app. If
 * Android had ended the app, it first restores the activity with the intent of its earliest start,
 * and then delivers the new one. So the old intent is dropped, and the new one is stored where the
 * libraries look.
 */
module.exports = config =>
  withMainActivity(config, mod => {
    const insert = (src, tag, newSrc, anchor, offset) =>
      CodeGenerator.mergeContents({src, tag, newSrc, anchor, offset, comment: '//'}).contents

    let source = mod.modResults.contents
    source = AndroidConfig.CodeMod.addImports(source, ['android.content.Intent'], false)
    source = insert(source, 'drop-old-intent', DROP_OLD_INTENT, /super\.onCreate\(/, 0)
    source = insert(source, 'keep-new-intent', KEEP_NEW_INTENT, /^class MainActivity/, 1)
    mod.modResults.contents = source
    return mod
  })
