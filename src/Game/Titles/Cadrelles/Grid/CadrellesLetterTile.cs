using SkiaSharp;
using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>How a balloon looks. Each has more than its colour: it swells, wears a rim, or hangs limp.</summary>
public enum BalloonLook { Normal, Selected, Highlighted, Required, Extra, Invalid }

/// <summary>A balloon with its letter. It follows its place in the grid and shows what becomes of it.</summary>
public sealed class CadrellesLetterTile : Component
{
    /// <summary>Of the rubber itself, in its own points.</summary>
    public const float Radius = 72;

    const float GlideSeconds = 0.34f, SwellSeconds = 0.14f, Swell = 1.1f, ShakeSeconds = 0.45f, BurstSeconds = 0.16f, LetterSize = Radius * 1.22f;

    static readonly SKColor dark = Palette.Hex("#6A2A08"), edge = Palette.Hex("#940B38");
    static readonly ParticleEffect shreds = ParticleEffects.StarBurst with
    {
        Burst = 9, Size = (12, 26), Speed = (260, 620), Lifetime = (0.25f, 0.5f), Below = [], Colors = [Palette.Hex("#107C5A"), Palette.Hex("#8CEBC2"), Palette.Hex("#FFF0A0")],
    };

    readonly SceneObject face = new("face");
    readonly Image balloon = new() { Touchable = false };
    readonly Label letter = Caption(size: LetterSize, name: "letter");
    Tween? swelling;
    BalloonLook look;

    /// <summary>The place that it hangs in.</summary>
    public CadrellesLetterSlot Slot { get; private set; } = null!;

    /// <summary>The tutorial leaves open only those of its word.</summary>
    public bool IsOpen { get; set; } = true;

    public static CadrellesLetterTile Create(CadrellesLetterSlot slot)
    {
        var tile = new CadrellesLetterTile();
        var rubber = new SceneObject("balloon") { tile.balloon };
        rubber.Size = new(Radius * 3, Radius * 3.6f);
        tile.letter.Text = slot.Letter;
        tile.face.Add(rubber.At(0, -Radius * 0.4f));
        tile.face.Add(tile.letter);
        new SceneObject($"balloon {slot.Letter}") { tile, tile.face }.Size = new(Radius * 2);
        tile.Bind(slot);
        tile.Show(BalloonLook.Normal);
        return tile;
    }

    public void Bind(CadrellesLetterSlot slot) => Slot = slot;

    /// <summary>Rises into its place, pushes against what hangs above it, and settles.</summary>
    public void Glide(Vector2 place, float scale, float delay)
    {
        if (Object.Position == place && Object.Scale.X == scale)
            return;
        Object.KillTweens();
        Object.MoveTo(place, GlideSeconds).Ease(Ease.OutBackBy(1.2f)).After(delay);
        Object.ScaleTo(scale, GlideSeconds).After(delay);
        face.PunchScale(new Vector2(0.1f, -0.09f), GlideSeconds, vibrato: 5).After(delay + GlideSeconds * 0.6f);
    }

    public void Place(Vector2 place, float scale)
    {
        Object.KillTweens();
        (Object.Position, Object.Scale) = (place, new(scale));
    }

    public void Show(BalloonLook wanted)
    {
        look = wanted;
        balloon.Sprite = Resources.Sprite($"game/Cadrelles/balloon-{wanted.ToString().ToLowerInvariant()}");
        var isLight = wanted == BalloonLook.Selected;
        (letter.Color, letter.Lip) = (isLight ? dark : SKColors.White, isLight ? null : new(LetterSize * 0.05f, edge));
        swelling?.Kill();
        swelling = face.ScaleTo(wanted is BalloonLook.Selected or BalloonLook.Highlighted ? Swell : 1, SwellSeconds).Ease(Ease.OutBack);
    }

    /// <param name="isRevealed">By a hint: it keeps its rim when it isn't chosen.</param>
    public void Choose(bool isChosen, bool isRevealed)
    {
        var wanted = isChosen ? BalloonLook.Selected : isRevealed ? BalloonLook.Highlighted : BalloonLook.Normal;
        if (wanted != look)
            Show(wanted);
    }

    /// <summary>Shivers and sinks back.</summary>
    public void Shake(bool isRevealed)
    {
        Show(BalloonLook.Invalid);
        face.ShakePosition(new Vector2(9, 3), ShakeSeconds);
        face.ShakeRotation(8, ShakeSeconds);
        After(ShakeSeconds, () =>
        {
            if (look == BalloonLook.Invalid)
                Choose(false, isRevealed);
        });
    }

    /// <summary>Bursts and is gone; its letter is set free.</summary>
    public void Burst(float delay, Action<Vector2> freed)
    {
        Show(BalloonLook.Required);
        After(delay, () =>
        {
            var flash = new SceneObject("burst") { new Image(Resources.Sprite("game/Cadrelles/burst")) { Touchable = false } };
            flash.Size = new(Radius * 3);
            (flash.Scale, flash.Rotation) = (new(0.45f), Random.Shared.Next(360));
            face.Active = false;
            Object.Add(flash);
            shreds.PlayOn(Object);
            flash.ScaleTo(1, BurstSeconds).Ease(Ease.OutCubic);
            flash.FadeTo(0, BurstSeconds).After(BurstSeconds / 2);
            freed(Object.ScreenPosition);
            Object.Destroy(afterSeconds: 1);
        });
    }
}
