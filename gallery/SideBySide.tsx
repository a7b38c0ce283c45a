/*
 * Lays out a link and an iframe for each section name on a wrapping page. Both point at the same
 * page with a section query, which makes App render that section alone, so a frame with a known
 * name never contains another set of frames. The elements are plain DOM ones, which ties this view
 * to the browser.
 */
import { AppTheme } from '@/common/AppTheme';

const { colors } = AppTheme;

/** Renders each section in a phone-sized iframe, because widths and overlays depend on the window size. */
export const SideBySide = ({ names }: { readonly names: readonly string[] }) => (
  <main
    style={{
      flex: 1,
      display: 'flex',
      flexWrap: 'wrap',
      gap: 24,
      padding: 24,
      overflow: 'auto',
      background: colors.black,
    }}
  >
    {names.map((name) => (
      <section key={name} style={{ display: 'grid', gap: 8 }}>
        <a href={`?section=${name}`} style={{ color: colors.white, font: '16px sans-serif' }}>
          {name}
        </a>
        <iframe
          title={name}
          src={`?section=${name}`}
          loading="lazy"
          width={390}
          height={844}
          style={{ border: 0, borderRadius: 24 }}
        />
      </section>
    ))}
  </main>
);
