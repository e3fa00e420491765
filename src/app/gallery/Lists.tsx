/*
 * Tries out the long list, the tabs and the card pager with made-up data. Each piece reports a
 * turn or a pull, and the state here feeds the new position back to it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { LongList } from '#/ui/lists/LongList';
import { CardPager } from '#/ui/pager/CardPager';
import { SwipedTabs } from '#/ui/pager/SwipedTabs';
import { TabTitles } from '#/ui/pager/TabTitles';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Section } from './Specimen';

/**
 * The strings '1' to '2000'. They are all different, so the pager can use them as keys.
 */
const NUMBERS = Array.from({ length: 2_000 }, (_, index) => String(index + 1));
const TABS = ['Decor', 'Items', 'Resources'];

export function Lists() {
  const { width } = useDimensions();
  const { waitingFill } = usePairloTheme().theme.main.colors;
  // Held once for titles and pages, so that a press on a title and a swipe both move the two
  // together.
  const [tab, setTab] = useState(0);
  const [asked, setAsked] = useState(0);
  // Counted from 0, so the pager opens on card '3' and can be turned either way.
  const [card, setCard] = useState(2);

  const ask = async () => {
    // Plays a slow request: the promise that the list gets from `onPull` settles after 1.5
    // seconds, with the count raised.
    await new Promise((resolve) => setTimeout(resolve, 1_500));
    setAsked((times) => times + 1);
  };

  return (
    <View style={[styles.page, { width }]}>
      <Section title={`LongList, pulled ${asked} times`}>
        <View style={styles.box}>
          <LongList
            data={NUMBERS}
            renderItem={({ item }) => <Typography style={styles.row}>{item}</Typography>}
            onPull={ask}
          />
        </View>
      </Section>
      <Section title="TabTitles and SwipedTabs">
        <View style={styles.box}>
          <TabTitles titles={TABS} index={tab} onTurn={setTab} />
          <SwipedTabs index={tab} onTurn={setTab} isLazy>
            {TABS.map((title) => (
              <Typography key={title} variant="title1Bold" style={styles.card}>
                {title}
              </Typography>
            ))}
          </SwipedTabs>
        </View>
      </Section>
      <Section title="CardPager">
        <View style={styles.box}>
          <CardPager
            items={NUMBERS}
            index={card}
            getKey={(number) => number}
            firstAt="left"
            onTurn={setCard}
            renderCard={(number) => (
              <Typography
                variant="title1Bold"
                style={[styles.card, { backgroundColor: waitingFill }]}
              >
                {number}
              </Typography>
            )}
          />
        </View>
      </Section>
    </View>
  );
}

/**
 * The negative margin takes back the 20 of padding that the gallery's page adds, so with the
 * screen's width the lists reach both edges. The boxes need a fixed height, because a list inside
 * a `ScrollView` gets no bounded one from it.
 */
const styles = {
  page: { marginLeft: -20 },
  box: { width: '100%', height: 200 },
  row: { padding: 14 },
  card: { margin: 20, padding: 40 },
} as const;
