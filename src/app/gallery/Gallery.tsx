/*
 * Shows one part of the gallery at a time under two rows of chips, one for the part and one for
 * the language. The part's name is read from the address at the start, and each choice writes it
 * to both address and state. The language is kept in the global store, where the rest of the app
 * finds it, too.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { i18n, type LanguageCode, languages } from '#/locales/i18n';
import { splash } from '#/platform/splash';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Chips } from './Chips';
import { Controls } from './Controls';
import { Lists } from './Lists';
import { Pets, Room } from './Media';
import { Pictures } from './Pictures';
import { Popups } from './Popups';
import { Sprites } from './Sprites';
import { Type } from './Type';
import { Views } from './Views';

/**
 * The keys are the labels of the chips and the names in the address, and their order is that of
 * the chips.
 */
const PARTS: Record<string, () => ReactNode> = {
  type: Type,
  controls: Controls,
  popups: Popups,
  views: Views,
  lists: Lists,
  pictures: Pictures,
  sprites: Sprites,
  pets: Pets,
  room: Room,
};

const partOfAddress = () => {
  const name = globalThis.location.hash.slice(1);
  // '#pets' gives 'pets'; an empty or unknown name falls back to 'type'.
  return name in PARTS ? name : 'type';
};

/** What screens are made of, to judge their look: each part has an address of its own, as "/gallery#pets". */
export function Gallery() {
  const [name, setName] = useState(partOfAddress);
  const language = useGlobalStore((state) => state.coupleLocale);
  const Part = PARTS[name] ?? Type;
  useEffect(() => splash.hide(), []);

  const showPart = (next: string) => {
    globalThis.location.hash = next;
    setName(next);
  };
  const speak = async (code: string) => {
    // The texts must have changed before the store does, since the store's change is what draws
    // the part again.
    await i18n.changeLanguage(code);
    useGlobalStore.getState().setCoupleLocale(code as LanguageCode);
  };

  // The key on the `ScrollView` starts each part at its top. The key on the part mounts it anew
  // for another language, so its texts are looked up again and its own state starts over.
  return (
    <BackgroundImageView>
      <View style={styles.bar}>
        <Chips names={Object.keys(PARTS)} chosen={name} onChoose={showPart} />
        <Chips names={languages.map(({ code }) => code)} chosen={language} onChoose={speak} />
      </View>
      <ScrollView key={name} contentContainerStyle={styles.page}>
        <Part key={language} />
      </ScrollView>
    </BackgroundImageView>
  );
}

const styles = {
  bar: { paddingHorizontal: 12, paddingVertical: 8, gap: 8 },
  page: { paddingHorizontal: 20, paddingBottom: 60 },
} as const;
