// Lays out what the app has drawn as a phone does. React Native's engine keeps an old behaviour that no browser has: with
// larger letters it can make a view as high as all the room there is.
import fs from 'node:fs';
import Yoga from 'yoga-layout';

/** What a person would see wrong in such a window: what stands beyond its edge, and views that grew by that behaviour. */
export function faultsOf(drawn, { width, height, fontScale }) {
  const config = Yoga.Config.create();
  config.setPointScaleFactor(3);
  const views = [];
  const root = Yoga.Node.createWithConfig(config);
  const add = (node, at, owner, parent) => {
    const { view, props, children } = node;
    const yoga = Yoga.Node.createWithConfig(config);
    owner.insertChild(yoga, at);
    setStyle(yoga, view.endsWith('ModalHostView') ? { position: 'absolute', width, height } : props);
    const scrolls = parent?.scrolls || (view.endsWith('ScrollContentView') && props.flexDirection === 'row');
    const self = { node, yoga, parent, scrolls };
    views.push(self);
    if (/^RCTText$|TextInput/.test(view)) {
      yoga.setMeasureFunc((room, mode) => {
        const text = measure(node, mode === Yoga.MEASURE_MODE_UNDEFINED ? Infinity : room, fontScale);
        return mode === Yoga.MEASURE_MODE_EXACTLY ? { ...text, width: room } : text;
      });
    } else if (!view.startsWith('RNSVG') && props.visible !== false && props.activityState !== 0) {
      children.forEach((child, i) => add(child, i, yoga, self));
    }
  };
  drawn.forEach((node, i) => add(node, i, root));

  // Without that behaviour and with it
  for (const [layout, errata] of Object.entries({ plain: Yoga.ERRATA_CLASSIC, real: Yoga.ERRATA_ALL })) {
    config.setErrata(errata);
    root.calculateLayout(width, height);
    for (const view of views) view[layout] = view.yoga.getComputedLayout();
  }
  root.freeRecursive();
  config.free();

  for (const view of views) {
    const { real, plain, parent } = view;
    view.left = real.left + (parent?.left ?? 0);
    view.beyond = Math.round(Math.max(-view.left, view.left + real.width - width));
    // What is around a view grows with it.
    view.growth = Math.round(Math.max(0, real.height - plain.height));
    if (parent) parent.growth -= view.growth;
  }
  const cutOff = views.filter(
    ({ node, scrolls, beyond }) => (node.view === 'RCTText' || node.props.onClick) && !scrolls && beyond > 1,
  );
  // One more line in a text is no fault.
  const grown = views.filter(({ growth }) => growth > 100);
  return [
    ...cutOff.map((view) => `"${nameOf(view)}" stands ${view.beyond} px beyond the edge`),
    ...grown.map((view) => `"${nameOf(view)}" is ${view.growth} px higher than in a browser`),
  ];
}

const capital = (name) => name[0].toUpperCase() + name.slice(1);
const sizes = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio'];
const flexes = ['flex', 'flexGrow', 'flexShrink', 'flexBasis'];
const choices = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
};
const sides = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'];

function setStyle(yoga, props) {
  const set = (name, value, ...which) => {
    if (value != null) yoga[`set${name}`](...which, value);
  };
  const choice = (kind, value) => Yoga[`${kind}_${value?.toUpperCase().replace('-', '_')}`];
  for (const name of [...sizes, ...flexes]) set(capital(name), props[name]);
  for (const [name, kind] of Object.entries(choices)) set(capital(name), choice(kind, props[name]));
  set('PositionType', choice('POSITION_TYPE', props.position));
  for (const side of ['', 'Horizontal', 'Vertical', ...sides]) {
    const edge = choice('EDGE', side || 'all');
    set('Margin', props[`margin${side}`], edge);
    set('Padding', props[`padding${side}`], edge);
    set('Border', props[`border${side}Width`], edge);
  }
  for (const side of sides) set('Position', props[side.toLowerCase()], choice('EDGE', side));
  set('Position', props.inset, Yoga.EDGE_ALL);
  set('Gap', props.gap, Yoga.GUTTER_ALL);
  set('Gap', props.rowGap, Yoga.GUTTER_ROW);
  set('Gap', props.columnGap, Yoga.GUTTER_COLUMN);
}

const textOf = ({ props, children }) => props.text || props.placeholder || children.map(textOf).join('');
const nameOf = ({ node, parent }) =>
  node.props.accessibilityLabel || textOf(node) || (parent ? nameOf(parent) : '');

/** The parts of a text, each with its own letters. An empty one is as high as a line. */
const partsOf = ({ props, children }, around = { fontSize: 14 }) => {
  const style = { ...around, ...props };
  if (children.length) return children.flatMap((child) => partsOf(child, style));
  return [{ ...style, text: props.text || props.placeholder || ' ' }];
};

/** Lines break between words and between Japanese letters, and within a word that is longer than a line. */
function measure(node, room, fontScale) {
  let [widest, line, lines, height] = [0, 0, 1, 0];
  for (const { text, fontFamily, lineHeight, letterSpacing = 0, ...style } of partsOf(node)) {
    const most = style.allowFontScaling === false ? 1 : style.maxFontSizeMultiplier || Infinity;
    const size = style.fontSize * Math.min(fontScale, most);
    height = Math.max(height, (lineHeight / style.fontSize || 1.45) * size);
    for (const word of text.match(/[\s\u2000-\uffef]|[^\s\u2000-\uffef]+/g)) {
      const widths = [...word].map((letter) => widthOf(letter, fontFamily) * size + letterSpacing);
      const width = widths.reduce((sum, one) => sum + one);
      if (word === '\n' || (line && word !== ' ' && line + width > room + 0.01)) {
        lines++;
        line = 0;
      }
      lines += Math.floor(width / (Math.max(room, size) + 0.01));
      line += width;
      if (word !== ' ') widest = Math.max(widest, line);
    }
  }
  lines = Math.min(lines, node.props.numberOfLines || lines);
  return { width: Math.min(widest, room), height: lines * height };
}

/** In the letter's size: Japanese letters are as wide as they are high. */
function widthOf(letter, family) {
  if (letter < ' ') return 0;
  return letter > '\u2000' ? 1 : ((fonts[family] ??= readWidths(family))[letter.charCodeAt() - 32] ?? 0.6);
}

const fonts = {};

/** The widths of the Latin letters, from the blank on: they come first in the app's font files. */
function readWidths(family) {
  const files = [family, 'Vododo-Veridez'].map((name) => `src/assets/fonts/${name}.ttf`);
  const bytes = fs.readFileSync(files.find(fs.existsSync));
  const widths = bytes.readUInt32BE(bytes.indexOf('hmtx') + 8);
  return Array.from({ length: 95 }, (_, i) => bytes.readUInt16BE(widths + 4 * (i + 1)) / 1000);
}
