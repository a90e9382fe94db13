/*
 * Draws one letter as a tappable tile and flies it between the tray and a place in the word. View
 * has to run first, since it makes the Object that the other methods move and colour. The board
 * sets Chosen and IsUsed; the tile only reports taps and animates.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>A letter that one taps into a word and back.</summary>
sealed class LetterTile(string letter, float size)
{
    const float Faded = 0.45f;

    readonly PushButton push = new();

    public string Letter => letter;
    public SceneObject Object { get; private set; } = null!;
    public Vector2 Home { get; init; }
    public float Turned { get; init; }
    public bool IsUsed { get; set; }
    public Action? Chosen;

    public SceneObject View()
    {
        Object = Tile(letter, size).Named("Tile");
        push.Clicked = () => Chosen?.Invoke();
        Object.Add(push);
        (Object.Position, Object.Rotation) = (Home, Turned);
        return Object;
    }

    /// <summary>
    /// Its push is off while it lies in a place; taking it back is the work of the place's own
    /// button.
    /// </summary>
    public void Fly(SceneObject place, float seconds)
    {
        Move(place, Vector2.Zero, 0, seconds);
        (push.Enabled, Object.Name) = (false, "Placed");
    }

    public void FlyHome(SceneObject tray, float seconds)
    {
        Move(tray, Home, Turned, seconds);
        (push.Enabled, Object.Name) = (true, "Tile");
    }

    /// <summary>A hint's letter is the accent's colour.</summary>
    public void ShowAsHint() => Object.Find("letter")!.Get<Label>()!.Color = MinigameSkin.Instance.Accent;

    public void Dim(bool isDim) => Object.GetOrAdd<OpacityGroup>().Alpha = isDim && !IsUsed ? Faded : 1;

    /// <summary>The letters and their places may be drawn in different sizes.</summary>
    void Move(SceneObject parent, Vector2 position, float turned, float seconds)
    {
        Object.KillTweens();
        // Read before the parent changes and put back after, so the flight starts where the tile
        // was seen.
        var (from, scale) = (Object.ScreenPosition, Object.ScreenScale);
        Object.MoveTo(parent);
        Object.ScreenPosition = from;
        // Keeps the seen size at first: from scale 0.8 into a parent at 1.25 it starts at 0.64,
        // then goes to 1.
        Object.Scale = new(scale / parent.ScreenScale);
        Object.MoveTo(position, seconds).Ease(Ease.OutCubic);
        Object.ScaleTo(1, seconds);
        Object.TurnTo(turned, seconds);
    }
}
