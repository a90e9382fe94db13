/*
 * Shows one letter slot as a balloon and plays what happens to it: hanging, being chosen, being
 * hinted at and bursting. The tile holds the state and passes it to the nested Balloon, which
 * paints itself from its look, its size and whether it has a string. Everything is drawn for one
 * fixed radius, and HangAt scales the whole object to the radius the grid has worked out.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.Cadrelle;

/// <summary>A balloon with its letter.</summary>
sealed class CadrelleLetterTile : Component
{
    /// <summary>
    /// Radius is the one the balloon is drawn at, not the one on screen: a grid radius of 104 gives
    /// a scale of about 1.49.
    /// </summary>
    const float Radius = 70, Swell = 1.1f;

    readonly Balloon rubber = new() { Touchable = false };
    /// <summary>
    /// Is never reset, so a hinted balloon goes back to Shown, not to Free, when the finger leaves
    /// it.
    /// </summary>
    bool isHighlighted;

    public CadrellesLetterSlot Slot { get; private init; } = null!;

    public static CadrelleLetterTile View(CadrellesLetterSlot slot)
    {
        var tile = new CadrelleLetterTile { Slot = slot };
        var letter = Skin.Wear(MinigameSkin.Instance, () => Heading(slot.Letter, 96));
        (letter.Size, letter.Wraps) = (96, false);
        new SceneObject($"balloon {slot.Letter}") { tile, tile.rubber, letter }.Size = new(2 * Radius);
        return tile;
    }

    /// <param name="isLowest">Only these have a string, so that none lies on a letter.</param>
    public void HangAt(Vector2 place, float radius, bool isLowest, bool glides)
    {
        rubber.HasString = isLowest;
        // An earlier glide would otherwise go on pulling the balloon to its old place.
        Object.KillTweens();
        Object.Scale = new(radius / Radius);
        if (glides)
            Object.MoveTo(place, 0.5f).Ease(Ease.OutBack).After(0.12f);
        else
            Object.Position = place;
    }

    /// <param name="isWorrying">It had better stay for now.</param>
    public void Choose(bool isChosen, bool isWorrying = false)
    {
        // The first that applies wins: a worry hides the choice, and a choice hides the hint.
        rubber.Look = isWorrying ? Balloon.Kind.Worrying : isChosen ? Balloon.Kind.Chosen : isHighlighted ? Balloon.Kind.Shown : Balloon.Kind.Free;
        rubber.Size = isChosen ? Swell : 1;
    }

    public void Highlight()
    {
        isHighlighted = true;
        Choose(false);
        Object.Jump(20, 0.4f);
    }

    public void Burst(float delay)
    {
        // The grid has just let go of the whole path, so the balloon is swollen again until its
        // turn to pop comes.
        Choose(true);
        After(delay, () =>
        {
            MinigameAudioController.Instance?.PlayGameSpecificSound("Pop");
            // Played on the parent, as this object is destroyed right after.
            ParticleEffects.StarBurst.PlayOn(Object.Parent!, Object.LocalPosition);
            Object.Destroy();
        });
    }

    sealed class Balloon : Graphic
    {
        /// <summary>
        /// The order is that of the rows in colors, which Draw indexes by this value.
        /// </summary>
        public enum Kind { Free, Chosen, Shown, Worrying }

        static readonly (string[] Rubber, string Knot)[] colors =
        [
            (["#FFFFFF", "#FFFDF7", "#F0CFE0"], "#E6B6CE"), (["#FFE890", "#FFC93C", "#EE9A1C"], "#C27A08"), (["#E6FFF2", "#A8F0CC", "#5CC99A"], "#3A9A70"), (["#FFD0C0", "#FF8A70", "#D84A3A"], "#9A2418"),
        ];

        bool hasString;
        Kind look;
        float size = 1;

        public bool HasString { get => hasString; set => Set(ref hasString, value); }
        public Kind Look { get => look; set => Set(ref look, value); }
        public float Size { get => size; set => Set(ref size, value); }

        protected override bool IsCostly => true;

        /// <summary>
        /// Everything lies around the origin, with y growing downwards. Later shapes cover earlier
        /// ones: the body reaches down to 1.1 r and hides the top of the knot, which starts at r.
        /// Invariant formatting is needed because a decimal comma would garble the path data.
        /// </summary>
        protected override void Draw(SKCanvas canvas, SKRect bounds)
        {
            var (rubber, knot) = colors[(int)look];
            var r = Radius * size;
            if (hasString)
            {
                using var cord = SKPath.ParseSvgPathData(FormattableString.Invariant($"M0 {r * 1.2f}q18 34 0 62t4 50"));
                using var line = Brush.Line("#F0FFE3EE", 6);
                canvas.DrawPath(cord, line);
            }
            using var end = SKPath.ParseSvgPathData(FormattableString.Invariant($"M-17 {r * 1.28f}L0 {r}L17 {r * 1.28f}Z"));
            using var body = SKPath.ParseSvgPathData(FormattableString.Invariant($"M0 {-r * 1.06f}C{r * 1.36f} {-r * 1.06f} {r * 1.2f} {r * .66f} 0 {r * 1.1f}C{-r * 1.2f} {r * .66f} {-r * 1.36f} {-r * 1.06f} 0 {-r * 1.06f}Z"));
            using SKPaint tied = Brush.Fill(knot), skin = Brush.Glow(-16, -22, r * 1.6f, rubber), shine = Brush.Line("#E0FFFFFF", 9);
            canvas.DrawPath(end, tied);
            canvas.DrawPath(body, skin);
            canvas.DrawArc(SKRect.Create(-r * 0.76f, -r * 0.8f, r * 1.5f, r * 1.5f), 200, 42, false, shine);
        }

        /// <summary>
        /// Has to hold the swollen balloon and its string: at r = 77 the string ends at 92.4 + 112
        /// = 204.4, within 70 * 3.2 = 224. A larger Swell or a longer string needs more room here.
        /// </summary>
        protected override SKRect? Reach(SKRect bounds) => new(-Radius * 1.5f, -Radius * 1.5f, Radius * 1.5f, Radius * 3.2f);
    }
}
