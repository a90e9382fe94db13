/*
 * Makes a bubble that holds one piece of a word and moves between its home and the drop. View
 * builds it and wires a press to the callback; its owner then calls Rise to send it to the drop
 * and Return to bring it home. Whether its TouchArea is touchable doubles as the mark of being at
 * home, which OnFrame reads to decide if it breathes.
 */
using Game;

namespace QMB.Minigames.Bubbles;

/// <summary>Floats at its place and breathes; touched, it rises into the drop.</summary>
sealed class WordBubblesBubble : Component, IPointerDown
{
    const float RiseSeconds = 0.2f, Breath = 0.018f, BreathSeconds = 1.7f;

    readonly Label text = EvenWords.Word();
    /// <summary>
    /// A random start within one breath keeps the bubbles from breathing in step.
    /// </summary>
    readonly float phase = (float)Random.Shared.NextDouble() * BreathSeconds;
    Action? chosen;

    public string Text { get; private init; } = "";

    public Label Label => text;

    public static WordBubblesBubble View(string piece, float radius, Action<WordBubblesBubble> chosen)
    {
        var bubble = new WordBubblesBubble { Text = piece };
        bubble.text.Text = piece;
        bubble.chosen = () => chosen(bubble);
        var film = new SceneObject("film") { new Image(Film.Bubble(radius)) { Touchable = false } };
        film.Size = new(Film.PictureSize(radius));
        var view = new SceneObject("Bubble" + piece) { bubble, new TouchArea(), film, bubble.text };
        view.Size = new(2 * radius);
        return bubble;
    }

    public void OnPointerDown(PointerEvent e) => chosen?.Invoke();

    /// <param name="drop">Where it is wanted, in the coordinates of its parent.</param>
    public void Rise(Vector2 drop)
    {
        Object.KillTweens();
        Object.Get<TouchArea>()!.Touchable = false;
        Object.SiblingIndex = int.MaxValue;
        // It gives way under the finger at once.
        Object.Scale = new(0.86f);
        Object.MoveTo(drop, RiseSeconds).Ease(Ease.InOutSine).Then(() => Object.Active = false);
    }

    public void Return(Vector2 from, Vector2 home)
    {
        Object.KillTweens();
        Object.Active = true;
        Object.Get<TouchArea>()!.Touchable = true;
        (Object.Position, Object.Scale) = (from, new(0.7f));
        Object.MoveTo(home, RiseSeconds * 1.4f).Ease(Ease.OutBack);
    }

    protected override void OnFrame()
    {
        // A rising bubble must keep the 0.86 set by Rise, which breathing would pull back to about
        // 1.
        if (!Object.Get<TouchArea>()!.Touchable)
            return;
        // At the peak it is 1.018 wide and 0.982 high. The same easing grows a returning bubble
        // from 0.7.
        var breath = 1 + Breath * MathF.Sin(((float)Clock.Now + phase) / BreathSeconds * MathF.Tau);
        Object.Scale = Vector2.Lerp(Object.Scale, new(breath, 2 - breath), MathF.Min(1, Clock.Delta * 9));
    }
}
