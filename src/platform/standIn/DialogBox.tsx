import { useEffect, useRef } from 'react';
import {
  type HostInstance,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { useBack } from '#/platform/backButton';
import { TopModal } from '../TopModal';
import { answer, dismiss, type Question, type QuestionButton } from './dialogs';
import { PHONE } from './look';
import { words } from './words';

export function QuestionBox({ question }: { question: Question }) {
  useBack(true, () => dismiss(question));
  const isSheet = question.kind === 'actionSheet';
  return (
    <TopModal
      visible
      transparent
      animationType="fade"
      aria-label={words.app}
      onRequestClose={() => dismiss(question)}
    >
      <View style={[styles.shade, isSheet && styles.foot]}>
        {question.isCancelable && (
          <Pressable
            style={StyleSheet.absoluteFill}
            tabIndex={-1}
            aria-hidden
            onPress={() => dismiss(question)}
          />
        )}
        {isSheet ? <SheetBox question={question} /> : <AlertBox question={question} />}
      </View>
    </TopModal>
  );
}

function AlertBox({ question }: { question: Question }) {
  const { title, message, buttons } = question;
  const isRow = buttons.length === 2;
  return (
    <View role="alertdialog" aria-label={title || message} style={styles.alert}>
      <View style={styles.alertText}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {message ? (
          <ScrollView style={styles.longText}>
            <Text style={[styles.message, !title && styles.alone]}>{message}</Text>
          </ScrollView>
        ) : null}
      </View>
      <View style={isRow && styles.row}>
        {buttons.map((button, index) => (
          <ChoiceButton
            key={button.text}
            question={question}
            button={button}
            style={[
              styles.alertButton,
              isRow && styles.half,
              isRow && index === 1 && styles.second,
            ]}
          />
        ))}
      </View>
    </View>
  );
}

function SheetBox({ question }: { question: Question }) {
  const { title, message, buttons } = question;
  const choices = buttons.filter((button) => !isCancel(button));
  const cancel = buttons.find(isCancel);
  return (
    <View role="alertdialog" aria-label={title} style={styles.sheet}>
      <View style={styles.card}>
        {title || message ? (
          <View style={styles.sheetText}>
            {title ? <Text style={styles.sheetTitle}>{title}</Text> : null}
            {message ? <Text style={styles.sheetMessage}>{message}</Text> : null}
          </View>
        ) : null}
        {choices.map((button, index) => (
          <ChoiceButton
            key={button.text}
            question={question}
            button={button}
            style={[styles.sheetButton, (index > 0 || title || message) && styles.lineAbove]}
          />
        ))}
      </View>
      {cancel && (
        <View style={styles.card}>
          <ChoiceButton question={question} button={cancel} style={styles.sheetButton} />
        </View>
      )}
    </View>
  );
}

type ChoiceProps = { question: Question; button: QuestionButton; style: StyleProp<ViewStyle> };

function ChoiceButton({ question, button, style }: ChoiceProps) {
  const ref = useRef<HostInstance>(null);
  const isPreferred = (question.buttons.find(isCancel) ?? question.buttons.at(-1)) === button;
  useEffect(() => {
    // Return takes the button that changes nothing.
    if (isPreferred && Platform.OS === 'web') ref.current?.focus();
  }, [isPreferred]);
  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={button.text}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
      onPress={() => answer(question, button)}
    >
      <Text
        style={[
          styles.buttonText,
          isCancel(button) && styles.bold,
          (button.isRed || button.style === 'destructive') && styles.red,
        ]}
      >
        {button.text}
      </Text>
    </Pressable>
  );
}

const isCancel = ({ style }: QuestionButton) => style === 'cancel';

const line = { borderColor: PHONE.line, borderTopWidth: StyleSheet.hairlineWidth };

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    backgroundColor: PHONE.shade,
  },
  foot: { justifyContent: 'flex-end', paddingBottom: 20 },
  alert: {
    width: 280,
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: 14,
    backgroundColor: PHONE.paper,
  },
  alertText: { flexShrink: 1, gap: 4, padding: 18 },
  longText: { flexGrow: 0 },
  title: {
    fontFamily: PHONE.font,
    fontSize: 17,
    fontWeight: '600',
    lineHeight: 22,
    textAlign: 'center',
    color: PHONE.text,
  },
  message: {
    fontFamily: PHONE.font,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: PHONE.text,
  },
  alone: { fontSize: 16, lineHeight: 22 },
  row: { flexDirection: 'row' },
  button: { alignItems: 'center', justifyContent: 'center', padding: 8 },
  alertButton: { minHeight: 44, ...line },
  half: { flex: 1 },
  second: { borderLeftWidth: StyleSheet.hairlineWidth },
  sheet: { width: '100%', maxWidth: 414, gap: 8 },
  card: { overflow: 'hidden', borderRadius: 14, backgroundColor: PHONE.paper },
  sheetText: { gap: 4, padding: 14 },
  sheetTitle: {
    fontFamily: PHONE.font,
    fontSize: 13,
    fontWeight: '600',
    textAlign: 'center',
    color: PHONE.faintText,
  },
  sheetMessage: {
    fontFamily: PHONE.font,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: PHONE.faintText,
  },
  sheetButton: { minHeight: 56 },
  lineAbove: line,
  pressed: { backgroundColor: PHONE.grey },
  buttonText: { fontFamily: PHONE.font, fontSize: 17, textAlign: 'center', color: PHONE.blue },
  bold: { fontWeight: '600' },
  red: { color: PHONE.red },
});
