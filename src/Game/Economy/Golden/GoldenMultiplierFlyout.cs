using System.Collections;

namespace Game;

/// <summary>Points at the golden multiplier and invites the player to raise it. A tap on it goes there.</summary>
public sealed class GoldenMultiplierFlyout : Flyout
{
    const float Width = 560, Seconds = 5, GrowSeconds = 0.1f;

    TutorialTooltip tooltip = null!;

    protected override SceneObject View()
    {
        var area = new SceneObject("area").Fill();
        tooltip = TutorialTooltip.View(area, Localization.Localize("increase_golden_mult_ex", "Increase your Golden Multiplier!"), Width);
        tooltip.Object.Add(new Button { Clicked = Open });
        tooltip.Object.Scale = Vector2.Zero;
        area.Add(tooltip.Object);
        return area;
    }

    protected override void OnStarted()
    {
        LevelFlow.instance?.Ended += Close;
        StartRoutine(Show());
    }

    protected override void OnDestroyed() => LevelFlow.instance?.Ended -= Close;

    protected override void OnFrame()
    {
        // It lies over the board: whoever plays on has seen it.
        if (Popups.AreShown || Pointer.WasPressed && !tooltip.Object.ScreenBox.Contains(Pointer.Position))
            Close();
        else if (GoldenMultiplierBadge.instance is { } badge)
            tooltip.PointAt(badge.Object);
    }

    void Open()
    {
        Close();
        Popups.Open(new GoldenMultiplierPopup());
    }

    IEnumerator Show()
    {
        yield return tooltip.Object.ScaleTo(1, GrowSeconds);
        yield return Wait.Seconds(Seconds);
        yield return tooltip.Object.ScaleTo(0, GrowSeconds);
        Close();
    }
}
