/*
 * Builds the top bar and fills it from the MinigameManager. View creates the component together
 * with its labels, meter and icons and lays them out for tall and wide windows; OnStarted then
 * calls UpdateUI for the first time. The bar doesn't watch the manager, so a later change shows
 * only when UpdateUI is called again.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>The bar on top, the same in each game: pause, rank, level, the way to the next flag, coins.</summary>
public sealed class MinigamesCheckpointSlider : Singleton<MinigamesCheckpointSlider>
{
    public const float Height = 188, Top = 46;

    const float BadgeSize = 138, BarWidth = 330, BarLeft = 330, WideScale = 0.76f;

    readonly Label levelText = Text(44), rankText = Text(32);
    readonly Meter checkpointSlider = Skin.Wear(MinigameSkin.Instance, static () => MinigameSkin.Bar("checkpointSlider", BarWidth, 48));
    readonly Image badge = Icon("star", BadgeSize), flag = Icon("flag-glyph", 62);

    public static SceneObject View() => Skin.Wear(MinigameSkin.Instance, static () =>
    {
        var bar = new MinigamesCheckpointSlider();
        var pause = MinigameSkin.Inked(Disc("Pause", "pause", 56, 0.8f));
        // The manager is looked up at the click, so the bar can be built before there is one.
        pause.Clicked = () => MinigameManager.Instance?.HandlePauseClicked();
        var coins = CounterView.Of(Currency.Coins);
        (coins.Pivot, coins.Scale) = (new(1, 0.5f), new(0.94f));
        var view = new SceneObject("MinigameBar")
        {
            bar, new Canvas { Order = Depth.Flights - 1 }, CardFace(50),
            pause.Object.At(82, 0, Anchors.Left),
            bar.badge.Object.At(216, 0, Anchors.Left),
            bar.levelText.Object.At(BarLeft - 30, 36, Anchors.Left),
            bar.rankText.Object.At(BarLeft - 30 + BarWidth, 36, Anchors.Left),
            bar.checkpointSlider.Object.At(BarLeft - 30 + BarWidth / 2, -34, Anchors.Left),
            bar.flag.Object.At(BarLeft + BarWidth - 8, -20, Anchors.Left),
            coins.At(-46, 0, Anchors.Right),
        };
        (bar.levelText.Align, bar.rankText.Align) = (Align.Left, Align.Right);
        (bar.levelText.Object.Pivot, bar.rankText.Object.Pivot) = (new(0, 0.5f), new(1, 0.5f));
        view.Size = new(Screen.DesignWidth - 60, Height);
        view.At(0, -Top - Height / 2, Anchors.Top);
        // A wide window has less room above its halves.
        view.Arrange(isWide => (view.Scale, view.Y) = isWide ? (new(WideScale), -Top / 2 - WideScale * Height / 2) : (Vector2.One, -Top - Height / 2));
        return view;
    });

    static Label Text(float size)
    {
        var text = Skin.Wear(MinigameSkin.Instance, () => Heading(size: size));
        text.Wraps = false;
        // Level and rank share one span above the meter, from 300 to 630; one is aligned left, the
        // other right.
        text.Object.Width = BarWidth;
        return text;
    }

    protected override void OnStarted() => UpdateUI();

    public void UpdateUI()
    {
        if (MinigameManager.Instance is not { } manager)
            return;
        // Both numbers count from the last checkpoint: with it at 5, the next at 10 and the player
        // at level 7 of the rank, 2 of 5 are done.
        var (rank, done, all) = (manager.GetCurrentRank, manager.GetPlayerLevelInCurrentRank - manager.GetCurrentPlayerData.checkpointLevel, manager.GetLevelsToNextCheckpoint);
        // Levels count from 0 inside, from 1 for the player.
        levelText.Text = string.Format(Localization.Localize("lvl_#", "LVL {0}"), manager.GetCurrentPlayerLevel + 1);
        (rankText.Text, rankText.Color) = (rank.Title, rank.Color);
        // Past the last checkpoint GetNextCheckpointLevel gives 0, so the distance is zero or
        // negative; the meter still gets a length of at least 1.
        checkpointSlider.Show(done, Math.Max(1, all));
        checkpointSlider.Color = rank.Color;
        badge.Sprite = Resources.Sprite(rank.Badge is { } name ? $"ranks/{name}" : "icons/star");
        flag.Color = rank.Color;
    }
}
