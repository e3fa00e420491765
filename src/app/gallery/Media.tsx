/*
 * Plays the sprite sheets that the server lists in its index: the pets by kind and pose, and the
 * objets of the room. Both parts wait for the same index, pick entries by the start of their names
 * and hand them to `Moving`, which builds the sprite.
 */
import { use, useState } from 'react';
import { SERVER } from '#/platform/server';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Chips } from './Chips';
import { Section, Specimen } from './Specimen';

type Media = {
  file: string;
  version: string;
  /**
   * Of the whole sheet; one frame is `width / columns` wide.
   */
  width: number;
  height: number;
  columns: number;
  rows: number;
  fps: number;
  frames: number[];
};

/**
 * Made once for the module, because `use` needs the same promise on each render. One made while
 * rendering would suspend again and again.
 */
const index: Promise<Record<string, Media>> = fetch(`${SERVER}/media/index.json`).then((answer) =>
  answer.json(),
);

const KINDS = ['CE', 'CA', 'CB', 'CO', 'CAB'];
const POSES = { status1: 'calm', status2: 'content', status4: 'eager' };

/** Every level of one kind in its three poses, as the server gives them. */
export function Pets() {
  const media = use(index);
  const [kind, setKind] = useState('CE');
  // A digit must follow the kind, so 'CA' finds 'pets/CA1-status1' but not 'pets/CAB1-status1'.
  return (
    <>
      <Chips names={KINDS} chosen={kind} onChoose={setKind} />
      {Object.entries(POSES).map(([status, pose]) => (
        <Section key={status} title={pose}>
          {Object.entries(media)
            .filter(([name]) => new RegExp(`^pets/${kind}\\d-${status}$`).test(name))
            .map(([name, sheet]) => (
              <Moving key={name} name={name} media={sheet} width={150} />
            ))}
        </Section>
      ))}
    </>
  );
}

export function Room() {
  const media = use(index);
  // An objet is shown at a third of its frame, at most 150 wide: a sheet of 1800 in 6 columns has
  // frames of 300 and is drawn at 100.
  return (
    <Section title="Objets">
      {Object.entries(media)
        .filter(([name]) => name.startsWith('room/'))
        .map(([name, objet]) => (
          <Moving
            key={name}
            name={name}
            media={objet}
            width={Math.min(objet.width / objet.columns / 3, 150)}
          />
        ))}
    </Section>
  );
}

function Moving({ name, media, width }: { name: string; media: Media; width: number }) {
  const { file, version, columns, rows, fps, frames } = media;
  // The version makes a changed file a new address, so no cached older sheet is shown.
  const uri = `${SERVER}/media/${file}?v=${version}`;
  const source = { uri, width: media.width, height: media.height };
  const sprite = { source, columns, rows, fps, animations: { basic: frames } };
  return (
    <Specimen name={name}>
      <LoopingSprite sprite={sprite} width={width} />
    </Specimen>
  );
}
