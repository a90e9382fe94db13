/*
 * Hangs two word signs above and below the place of the answer. View gives an empty object, which
 * has to be put under a parent before Hang fills it, since Hang moves the answer area to that
 * parent. Show and Swing come after that.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.WordChain;

/// <summary>The first sign, the answer's places, and the last sign on its two chains.</summary>
sealed class HangingSigns
{
    const float SignWidth = 640, SignHeight = 150, Chain = 40, Swung = 3;

    readonly Label first = Word(), last = Word();

    public SceneObject Object { get; private set; } = null!;

    public SceneObject View() => Object = new("Signs");

    /// <summary>The answer hangs between them.</summary>
    public void Hang(SceneObject answer)
    {
        Object.Anchors = Anchors.Stretch;
        Object.SizeDelta = Object.Position = Vector2.Zero;
        var (upper, lower) = (Sign(first), Sign(last));
        // 150 + 2 * 40 puts the centres 230 from the middle, which leaves 80 points between the
        // edges of neighbours for the chains.
        Object.Add(upper.At(0, SignHeight + 2 * Chain));
        Object.Add(lower.At(0, -SignHeight - 2 * Chain));
        answer.Anchors = new(new(0, 0.5f), new(1, 0.5f));
        answer.SizeDelta = new(-100, SignHeight);
        answer.Position = Vector2.Zero;
        // It becomes a sibling of the signs, not a child: Swing shakes each child of Object, and
        // the answer is to hang still.
        answer.MoveTo(Object.Parent, index: Object.Parent!.Children.Count - 1);
    }

    public void Show(string one, string other) => (first.Text, last.Text) = (one, other);

    public void Swing()
    {
        foreach (var sign in Object.Children)
            sign.ShakeRotation(Swung, 0.7f);
    }

    static SceneObject Sign(Label word)
    {
        var sign = Box("Sign", SignWidth, SignHeight);
        // The links go on before the plate, which covers the lower end of the chain. Their centres
        // are at 89, 119 and 149; being 40 high and 30 apart, they overlap by 10, and the topmost
        // reaches 169, past the 155 where the neighbour begins.
        foreach (var side in new[] { -1, 1 })
            for (var link = 0; link < 3; link++)
                sign.Add(Link().At(side * SignWidth * 0.36f, SignHeight / 2 + 14 + link * 30));
        sign.Add(new Shape { Fill = MinigameSkin.Instance.Cream, Radius = 44, Lip = new(12, Palette.Hex("#B7C6EE")), Shadow = new(12, 14, MinigameSkin.Instance.Night.Fade(0.36f)) });
        sign.Add(word);
        return sign;
    }

    static SceneObject Link()
    {
        var link = Box("link", 22, 40);
        link.Add(new Shape { Fill = SKColors.Transparent, Radius = Shape.Round, Outline = new(7, Palette.Hex("#C9D6F2")), Touchable = false });
        return link;
    }

    static Label Word()
    {
        var word = Skin.Wear(MinigameSkin.Instance, static () => Heading(size: 100));
        word.FitLine(100, 50);
        word.Object.Size = new(SignWidth - 60, SignHeight);
        return word;
    }
}
