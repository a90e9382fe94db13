/*
 * Shows one goal on a plate and keeps its number up to date. View builds the parts and sets the
 * first state without animation; once started, the icon listens to GamePlay, and RefreshUI shrinks
 * the old number, swaps it and grows the new one. The field shown holds the number last taken from
 * the goal, and by it the icon tells whether an event concerns it.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Tessim;

/// <summary>A goal's picture with the number that is left, and a check mark when it is met.</summary>
public sealed class GoalDisplayIcon(Goal goal) : Component
{
    public const float Width = 236, Height = 112;

    const float PictureSize = 84, ShrinkSeconds = 0.15f, CheckSeconds = 0.25f, HopHeight = 15, HopSeconds = 0.5f;

    readonly Label label = Plaster.Number("", 66, "left");
    readonly SceneObject checkmarkIcon = new("check") { new Shape { Fill = Plaster.Done, IsOval = true, Touchable = false }, Icon("check", 46) };
    int shown;

    public Goal Goal => goal;

    public static string PictureOf(Goal goal) => goal.goalType switch
    {
        Goal.GoalType.ClearRows => Tile.Row,
        Goal.GoalType.ClearColumns => Tile.Column,
        Goal.GoalType.ClearJellies => Tile.Dot,
        Goal.GoalType.ClearStones => Tile.Stone,
        _ => Tile.PathOf(goal.goalColorValue),
    };

    /// <param name="isTappable">A tap explains it.</param>
    /// <param name="isNew">The player hasn't met this kind of goal before.</param>
    public static GoalDisplayIcon View(Goal goal, bool isTappable = false, bool isNew = false)
    {
        var icon = new GoalDisplayIcon(goal);
        var picture = new SceneObject("picture") { new Image(Resources.Sprite(PictureOf(goal))) { Fit = ImageFit.Contain, Touchable = false } };
        // A tile's picture has room for its shadow.
        picture.Size = new(PictureSize * (goal.goalType is Goal.GoalType.RemoveBlocks or Goal.GoalType.ClearStones ? Tile.Reach : 1));
        icon.label.Object.Size = new(116, 90);
        icon.checkmarkIcon.Size = new(72);
        // The number and the check mark share one spot, since they are never active together.
        var plate = new SceneObject($"Goal{goal.goalType}") { icon, Plaster.Plate(26, 7), picture.At(62, 0, Anchors.Left), icon.label.Object.At(-68, 0, Anchors.Right), icon.checkmarkIcon.At(-68, 0, Anchors.Right) };
        plate.Size = new(Width, Height);
        if (isTappable)
        {
            plate.Add(new PushButton { Clicked = icon.Explain });
            plate.Add(new ButtonSound());
        }
        if (isNew)
            plate.Add(NewsMark(54));
        icon.RefreshUIInstant();
        return icon;
    }

    /// <summary>While it is explained it shines above the dark, where another tap ends that.</summary>
    public void Explain()
    {
        // Any open explanation is closed first, whichever goal it belongs to, so a second tap only
        // closes.
        if (Popups.Find<TessimGoalTooltipPopup>() is { } open)
            open.Close();
        else
            Popups.Open(new TessimGoalTooltipPopup(this));
    }

    /// <summary>
    /// GoalDisplayUI destroys its icons when a new level's data comes, so what is subscribed here
    /// must be undone in OnDestroyed.
    /// </summary>
    protected override void OnStarted()
    {
        GamePlay.Instance!.OnGoalProgressUpdated += RefreshUI;
        GamePlay.Instance.OnGameOver += OnGameOver;
    }

    protected override void OnDestroyed()
    {
        // GamePlay may already be gone when the icon is destroyed, hence the null checks that
        // OnStarted does without.
        GamePlay.Instance?.OnGoalProgressUpdated -= RefreshUI;
        GamePlay.Instance?.OnGameOver -= OnGameOver;
    }

    void RefreshUIInstant()
    {
        // Above zero the number is active, at exactly zero the check mark.
        shown = goal.Remaining;
        label.Text = $"{shown}";
        (label.Object.Active, checkmarkIcon.Active) = (shown > 0, shown == 0);
    }

    void RefreshUI()
    {
        // The event doesn't say which goal moved, so icons whose number is unchanged stop here.
        if (shown == goal.Remaining)
            return;
        // Set before the tween, so that another event with the same number doesn't start the
        // animation again.
        shown = goal.Remaining;
        ParticleEffects.Sparkle.PlayOn(Object, label.Object.LocalPosition);
        var part = label.Object;
        // Stops a tween still running from the last change, so that two don't scale the number at
        // once.
        part.KillTweens();
        part.ScaleTo(0, ShrinkSeconds).Then(() =>
        {
            // The text changes while the number is scaled to nothing, so the swap isn't seen.
            RefreshUIInstant();
            part.ScaleTo(1, ShrinkSeconds);
            if (shown > 0)
                return;
            // RefreshUIInstant has just made the check mark active, so it is set to nothing before
            // it pops up.
            checkmarkIcon.Scale = Vector2.Zero;
            checkmarkIcon.ScaleTo(1, CheckSeconds).Ease(Ease.OutBack);
        });
    }

    void OnGameOver(bool success)
    {
        if (success)
            Object.Jump(HopHeight, HopSeconds);
    }
}
