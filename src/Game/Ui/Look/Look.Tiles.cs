using SkiaSharp;

namespace Game;

public static partial class Look
{
    /// <summary>The face of a letter tile; the letter is the child "letter".</summary>
    public static Shape TileFace(float size) => Skin.Current.Tile(size);

    /// <summary>An empty square of the board.</summary>
    public static Shape CellFace(float size) => Skin.Current.Cell(size);

    public static SceneObject Tile(string letter, float size)
    {
        var tile = new SceneObject("tile " + letter) { TileFace(size), Text("letter", letter, Display, size * 0.74f, Palette.Ink) };
        tile.Size = new(size);
        return tile;
    }

    /// <summary>A word in thick tiles on an arc, the first one lit up as under a finger.</summary>
    public static SceneObject Banner(string word, float width)
    {
        var banner = Box("banner", width, 260);
        var step = MathF.Min(158, width / word.Length);
        var size = step * 0.94f;
        for (var i = 0; i < word.Length; i++)
        {
            var fromMiddle = i - (word.Length - 1) / 2f;
            var tile = Tile(word[i..(i + 1)], size).At(fromMiddle * step, -fromMiddle * fromMiddle * 9 * 7 / word.Length);
            tile.Rotation = -fromMiddle * 5;
            var tone = i == 0 ? Tone.Action : new(Palette.TileFace, Palette.Hex("#E8A04C"), Palette.Ink);
            var face = tile.Get<Shape>()!;
            (face.Fill, face.Lip, face.Gloss) = (tone.Face, new(size * 0.11f, tone.Edge), i == 0 ? 0.4f : 0);
            face.Shadow = new(size * 0.14f, size * 0.15f, Palette.Deep.Fade(0.45f));
            tile.Find("letter")!.Get<Label>()!.Color = tone.Text;
            banner.Add(tile);
        }
        return banner;
    }
}
