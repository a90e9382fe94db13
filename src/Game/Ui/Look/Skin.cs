using SkiaSharp;
using static Game.Palette;

namespace Game;

/// <summary>
/// What one title looks like. All shared parts take their colours, shapes and pictures from here, so a title changes them all with a class of its own that says
/// what differs; the rest stays as it is.
/// </summary>
public partial class Skin
{
    static Skin? worn;

    /// <summary>Of the running title, unless what is shown now has one of its own.</summary>
    public static Skin Current => worn ?? Title.Running.Skin;

    /// <summary>What is built meanwhile looks like this, such as a guest among the title's screens.</summary>
    public static T Wear<T>(Skin skin, Func<T> build)
    {
        var before = worn;
        worn = skin;
        try
        {
            return build();
        }
        finally
        {
            worn = before;
        }
    }

    /// <summary>Letters and headings on paper and tiles, and what stands back behind them.</summary>
    public SKColor Ink { get; init; } = Hex("#1F2A52");
    public SKColor SoftInk { get; init; } = Hex("#6A749B");

    /// <summary>White letters on plates and over the ground.</summary>
    public SKColor Light { get; init; } = SKColors.White;

    /// <summary>Dark plates and outlines over the ground; shadows, and what darkens the whole screen.</summary>
    public SKColor Night { get; init; } = Hex("#14235A");
    public SKColor Deep { get; init; } = Hex("#0A1030");

    /// <summary>Paper, with tinted fields on it: warm ones for what matters, cool ones for the rest.</summary>
    public SKColor Cream { get; init; } = Hex("#FFF8EA");
    public SKColor Sand { get; init; } = Hex("#FFE7C4");
    public SKColor SandEdge { get; init; } = Hex("#E3C79A");
    public SKColor Mist { get; init; } = Hex("#E9EEFB");
    public SKColor MistEdge { get; init; } = Hex("#C9D3EE");

    /// <summary>The title's strong colour: the line through the letters, what is chosen, what is one's own. Deeper, it is read on paper, as amounts are.</summary>
    public SKColor Accent { get; init; } = Hex("#FF8A1F");
    public SKColor DeepAccent { get; init; } = Hex("#D65F06");

    public SKColor Green { get; init; } = Hex("#35B66B");
    public SKColor Gold { get; init; } = Hex("#FFC93C");

    public Gradient PanelFace { get; init; } = new(SKColors.White, Hex("#FFF4E0"));
    public Gradient TileFace { get; init; } = new(SKColors.White, Hex("#FFF1D6"));
    public Gradient DiscFace { get => field ?? new(SKColors.White, Mist); init; }
    public Gradient BarFace { get => field ?? new(Hex("#7BE3A4"), Green); init; }

    /// <inheritdoc cref="Tone.Action"/>
    public Tone Action { get; init; } = Tone.Of("#FFB24D", "#FF8A1F", "#D65F06");

    /// <inheritdoc cref="Tone.Forward"/>
    public Tone Forward { get; init; } = Tone.Of("#62D993", "#35B66B", "#1F8A4B");

    public Tone Calm { get; init; } = Tone.Of("#7FA4F0", "#4F77D6", "#3156AC");
    public Tone Danger { get; init; } = Tone.Of("#FF8A8F", "#E8505B", "#B02F3A");

    /// <inheritdoc cref="Tone.Quiet"/>
    public Tone Quiet { get => field ?? new(DiscFace, MistEdge, Ink); init; }

    /// <inheritdoc cref="Tone.Dim"/>
    public Tone Dim { get; init; } = Tone.Of("#4A5C99", "#3B4B85", "#2A3768");

    /// <summary>What lies behind the screens, where the title paints it while it runs: begun when first asked for. Null for the picture that was made for the chapter.</summary>
    public virtual Task<Sprite>? Ground => null;

    /// <summary>Answers a touch where nothing lies on it, in the lobby.</summary>
    /// <param name="place">In points of the screen.</param>
    public virtual void Touch(SceneObject ground, Vector2 place) { }

    /// <summary>Lies over the ground behind letters, unless the ground has a veil of its own.</summary>
    public SKColor Veil { get => field == default ? Night.Fade(0.24f) : field; init; }

    /// <summary>Darkens the ground further in features that fill the screen, whose headings are light. Only for titles with a light ground.</summary>
    public SKColor FeatureVeil { get; init; }

    /// <summary>For the title's name, and for the one large thing at a level's end.</summary>
    public Font NameFont { get; init; } = Look.Display;

    /// <summary>A text in capitals as that face wants it: a written one has small letters.</summary>
    public virtual string InNameFont(string text) => text;
}
