/*
 * Builds a small label in the lower left corner and fills it with the simulated date.
 * UpdateDateTimeDisplay must be called after the clock has moved, since nothing here watches it;
 * enabling the component calls it too.
 */
using static Game.Look;

namespace Game;

/// <summary>The date to which the debug clock was moved, as long as it isn't the real one.</summary>
public sealed class DateDisplay : Singleton<DateDisplay>
{
    public SceneObject uiobject = null!;
    public Label label = null!;

    internal static SceneObject View()
    {
        var label = Pill("", 28, name: "date");
        // Fixes the left edge, so a longer date grows to the right and not off the screen.
        label.Object.Pivot = new(0, 0.5f);
        return new SceneObject("DateDisplay")
        {
            new Canvas { Order = Depth.Debug },
            new DateDisplay { label = label, uiobject = label.Object },
            label.Object.At(12, 30, Anchors.BottomLeft),
        }.Fill();
    }

    public static void UpdateDateTimeDisplay()
    {
        if (Instance is not { } display)
            return;
        // An offset of zero seconds means real time, and hides the label.
        display.uiobject.Active = DateTimeCheat.AdjustedSeconds != 0;
        display.label.Text = DateTimeCheat.GetSimulatedDate();
    }

    protected override void OnEnabled() => UpdateDateTimeDisplay();
}
