/*
 * Celebrates the end of a level. View joins the helpers and a hidden plate in one object, and
 * RaiseWheelOn puts the hidden wheel at the back of a stage. When the manager raises Completed,
 * Begin shows and fades in the wheel, fades out the helpers and, after PlateDelay, pops up the
 * plate and plays confetti on the wheel.
 */
using SkiaSharp;
using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>When the last word is found the big wheel rises out of the sky, confetti flies, and a plate in the helpers' place says that nothing is missing.</summary>
public sealed class CadrellesJoy : Component
{
    const float PlateWidth = 780, PlateHeight = 140, TextSize = 76, WheelSeconds = 0.7f, HelpersSeconds = 0.25f, PlateDelay = 0.8f, PlateSeconds = 0.45f;

    readonly SceneObject helpers, plate;
    readonly Label text = Heading(size: TextSize, name: "all");
    readonly BigWheel wheel = BigWheel.View();

    CadrellesJoy(SceneObject helpers)
    {
        this.helpers = helpers;
        plate = new("AllFound") { new Shape { Fill = Tone.Forward.Face, Lip = new(10, Tone.Forward.Edge), Radius = 48, Shadow = Shade(10), Touchable = false }, text.Object.Fill(40, 0, 40, 10) };
        (plate.Size, plate.Active) = (new(PlateWidth, PlateHeight), false);
        text.Color = SKColors.White;
        text.FitLine(TextSize, TextSize / 2);
        wheel.Object.Active = false;
    }

    public static SceneObject View(SceneObject helpers)
    {
        var joy = new CadrellesJoy(helpers);
        return new SceneObject("HelpersPlace") { joy, helpers.Fill(), joy.plate };
    }

    /// <summary>It stands behind all that is played, in a wide window where the balloons were.</summary>
    public void RaiseWheelOn(SceneObject stage)
    {
        wheel.Object.MoveTo(stage, index: 0);
        wheel.Object.Arrange(isWide => BigWheel.Place(wheel, isWide, across: 0.74f));
    }

    protected override void OnCreated() => CadrellesManager.Instance!.Completed += Begin;

    void Begin()
    {
        var level = CadrellesManager.Instance!.Level;
        // Turns the running level number into a place within its chapter, from 1 to
        // LevelsPerChapter. Taking 1 off before the remainder and adding it afterwards makes a
        // chapter's last level give LevelsPerChapter and not 0. ShowBefore leaves the cabin of
        // this level dark.
        wheel.ShowBefore((level.level - 1) % CadrellesGameEcon.LevelsPerChapter + 1);
        wheel.Object.Active = true;
        wheel.Object.Add(new OpacityGroup { Alpha = 0 });
        wheel.Object.FadeTo(1, WheelSeconds);
        // Starts at 0.8 - 0.25 = 0.55 s, so the helpers are gone just as the plate appears in the
        // same place.
        helpers.FadeTo(0, HelpersSeconds).After(PlateDelay - HelpersSeconds);
        text.Text = string.Format(Localization.Localize("cdr_all_words_upper", "ALL {0} WORDS!"), level.CurrentLevelData.requiredWords.Count);
        After(PlateDelay, () =>
        {
            plate.Active = true;
            plate.Scale = new(0.4f);
            plate.ScaleTo(1, PlateSeconds).Ease(Ease.OutBack);
            ParticleEffects.Confetti.PlayOn(wheel.Object);
        });
    }
}
