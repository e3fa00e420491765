import { StyleSheet, Text, View } from 'react-native';
import { useBack } from '#/platform/backButton';
import type { Mail } from '#/platform/mail';
import { TopModal } from '../TopModal';
import { PHONE } from './look';
import { TextButton } from './TextButton';
import { words } from './words';

/** For the browser alone: a draft to read and to fill in. */
export function MailSheet({ recipient, subject, html, onClose }: Mail & { onClose: () => void }) {
  useBack(true, onClose);
  return (
    <TopModal visible animationType="slide" aria-label={words.newMail} onRequestClose={onClose}>
      <View style={styles.page}>
        <View style={styles.head}>
          <TextButton label={words.cancel} onPress={onClose} />
          <Text role="heading" style={styles.title}>
            {words.newMail}
          </Text>
          <TextButton label={words.send} onPress={onClose} />
        </View>
        <Text style={styles.line}>{`${words.mailTo}: ${recipient}`}</Text>
        <Text style={styles.line}>{`${words.mailSubject}: ${subject}`}</Text>
        {/* Without any right, so that nothing in the mail can run. */}
        <iframe
          sandbox=""
          title={words.newMail}
          srcDoc={`<body contenteditable style="font: 15px ${PHONE.font.replaceAll('"', "'")}">${html}`}
          style={{ flex: 1, border: 0 }}
        />
        <Text style={styles.note}>{words.mailStays}</Text>
      </View>
    </TopModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: PHONE.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: PHONE.font, fontSize: 17, fontWeight: '600', color: PHONE.text },
  line: {
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: PHONE.line,
    fontFamily: PHONE.font,
    fontSize: 15,
    color: PHONE.text,
  },
  note: { fontFamily: PHONE.font, fontSize: 13, color: PHONE.faintText },
});
