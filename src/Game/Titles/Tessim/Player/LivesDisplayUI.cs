using Game;
using static Game.Look;

namespace Tessim;

/// <summary>The player's lives, and when the next one comes.</summary>
public sealed class LivesDisplayUI : FrameSkipper
{
    readonly Label livesCounter = Plaster.Number("", 50, "lives"), livesCooldownTimer = Plaster.Number("", 32, "next");

    public LivesDisplayUI() => framesToSkip = 10;

    public static string TimeText => MorvanePlayer.Instance.IsLivesMaxed() ? Localization.Localize("max_upper", "MAX") : MorvanePlayer.Instance.NextLifeIn.ToString(formatted: true);

    public static SceneObject View()
    {
        var display = new LivesDisplayUI();
        display.livesCounter.Object.Size = new(60, 70);
        display.livesCooldownTimer.Object.Size = new(96, 50);
        var view = new SceneObject("Lives")
        {
            display, Plaster.Plate(Shape.Round, 5), new PushButton { Clicked = () => Popups.Open(new TessimOutOfLivesPopup()) }, new ButtonSound(),
            Icon("heart", 96).Object.At(20, 0, Anchors.Left), display.livesCounter.Object.At(100, 0, Anchors.Left), display.livesCooldownTimer.Object.At(-66, 0, Anchors.Right),
        };
        view.Size = new(250, 80);
        return view;
    }

    protected override void UpdateLogic()
    {
        if (MorvanePlayer.Instance.RefreshPlayerLives())
            GameProgressManager.SaveGame();
        (livesCounter.Text, livesCooldownTimer.Text) = ($"{MorvanePlayer.Instance.livesBalance}", TimeText);
    }
}
