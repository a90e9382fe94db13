/*
 * Splits a text into runs of one style, shapes them piece by piece with HarfBuzz and keeps the
 * glyphs in one list. The constructor does all the shaping of the text; the other methods answer
 * questions about style, blanks and places where a line may end. Each glyph holds the index of its
 * run and of its character in the shown text, and these questions are answered through those two.
 */
using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>A text turned into glyphs, each with its room. Independent of where its lines break.</summary>
sealed class ShapedText
{
    /// <summary>
    /// Shared by all instances and emptied for each piece, so two threads must not shape at the
    /// same time.
    /// </summary>
    static readonly Buffer buffer = new();

    readonly List<TextRun> runs = [];
    readonly List<Glyph> glyphs = [];

    public ShapedText(string source, bool isRich, TextStyle style)
    {
        if (isRich)
            Text = RichText.Parse(source, style, runs);
        else
        {
            Text = source;
            runs.Add(new(0, source.Length, style));
        }
        for (var i = 0; i < runs.Count; i++)
            ShapeRun(i);
        // Tags around nothing leave no run, yet StyleAt reads the first one when there are no
        // glyphs. This empty run keeps the style for it.
        if (runs.Count == 0)
            runs.Add(new(0, 0, style));
    }

    /// <summary>As shown, without tags.</summary>
    public string Text { get; }

    public IReadOnlyList<Glyph> Glyphs => glyphs;

    public TextStyle StyleOf(Glyph glyph) => runs[glyph.Run].Style;

    /// <summary>The style at a place between glyphs, for empty lines and carets.</summary>
    public TextStyle StyleAt(int glyph) => glyphs.Count == 0 ? runs[0].Style : StyleOf(glyphs[Math.Clamp(glyph, 0, glyphs.Count - 1)]);

    public bool IsNewLine(Glyph glyph) => Text[glyph.Index] == '\n';
    /// <summary>
    /// The no-break space counts as white space in .NET; it is excluded so that no line ends at it.
    /// </summary>
    public bool IsSpace(Glyph glyph) => char.IsWhiteSpace(Text[glyph.Index]) && Text[glyph.Index] != '\u00A0';

    /// <summary>A line may end after this glyph.</summary>
    public bool AllowsBreakAfter(Glyph glyph) => IsSpace(glyph) || Text[glyph.Index] is '-' or '–' or '—' or '\u200B';

    /// <summary>"…" in the style of that glyph.</summary>
    public Glyph EllipsisAfter(Glyph glyph)
    {
        // Shapes the sign at the end of the list, copies its first glyph and removes what was
        // added, so this must not be called while the glyphs are being enumerated. The copy takes
        // the index of the glyph before it, since its own refers to the string "…" and not to
        // Text.
        var count = glyphs.Count;
        ShapePiece("…", 0, 1, glyph.Run, Fonts.For('…', Fonts.Find(StyleOf(glyph).Font)));
        var ellipsis = glyphs[count] with { Index = glyph.Index };
        glyphs.RemoveRange(count, glyphs.Count - count);
        return ellipsis;
    }

    /// <summary>Shapes stretches that share a face, between the ends of lines.</summary>
    void ShapeRun(int index)
    {
        var run = runs[index];
        var wanted = Fonts.Find(run.Style.Font);
        var (start, face) = (run.Start, wanted);
        for (var at = run.Start; at < run.End;)
        {
            Rune.DecodeFromUtf16(Text.AsSpan(at), out var character, out var length);
            // A neutral character keeps the current face, so that an accent isn't parted from its
            // letter and a space doesn't cut a piece in two.
            var needed = IsNeutral(character) ? face : Fonts.For(character.Value, wanted);
            if (needed != face || character.Value == '\n')
            {
                ShapePiece(Text, start, at, index, face);
                (start, face) = (at, needed);
            }
            at += length;
            if (character.Value != '\n')
                continue;
            // A line break isn't shaped but gets an empty glyph without advance, by which
            // IsNewLine finds it. The piece before it has just been closed, so start is the place
            // of the break itself.
            glyphs.Add(new(0, face, index, start, 0, 0, 0));
            start = at;
        }
        ShapePiece(Text, start, run.End, index, face);
    }

    /// <summary>Drawn as nothing, or joined to the letter before: no reason to change the face.</summary>
    static bool IsNeutral(Rune character) => Rune.IsWhiteSpace(character) || Rune.IsControl(character)
        || Rune.GetUnicodeCategory(character) is System.Globalization.UnicodeCategory.Format or System.Globalization.UnicodeCategory.NonSpacingMark;

    void ShapePiece(string text, int start, int end, int run, Face face)
    {
        if (start == end)
            return;
        buffer.ClearContents();
        // The whole text is passed with a range, so that clusters are indices into the whole text
        // and not into the piece.
        buffer.AddUtf16(text.AsSpan(), start, end - start);
        buffer.Direction = Direction.LeftToRight;
        buffer.GuessSegmentProperties();
        face.Shape(buffer);
        // From font units to the size of the style: at size 40 and 1000 units per em, an advance
        // of 500 becomes 20. The vertical offset changes its sign below, because HarfBuzz counts
        // upwards and drawing downwards.
        var scale = runs[run].Style.Size / face.UnitsPerEm;
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
            glyphs.Add(new((ushort)infos[i].Codepoint, face, run, (int)infos[i].Cluster, positions[i].XAdvance * scale,
                positions[i].XOffset * scale, -positions[i].YOffset * scale));
    }
}
