/*
 * Keeps score in the endless mode and shows it. OnStarted subscribes to GamePlay before asking for
 * the game; placed pieces and cleared lines both go through UpdatePlayerScore, which changes the
 * stored totals at once and lets the labels count up behind them. The scores live on MorvanePlayer
 * and the new-best flag in Preferences, outside this object. OnShapesChecked ends the game as soon
 * as nothing fits, and isGameOverShown sees to it that a finished game is tracked by OnGameOver
 * and not again by OnDestroyed.
 */
using Game;

namespace Tessim;

/// <summary>Leads a quiet game without end: points for tiles and lines, and a best score to pass.</summary>
public sealed class TessimGameplayUIZenController : Singleton<TessimGameplayUIZenController>
{
    const string HighScoreShown = "hxr_zenhighshown";
    const float CountSeconds = 0.8f, BannerHidden = 1500, BannerSeconds = 0.5f, BannerStays = 1;
    const int LinesForBanner = 3, ZenMusic = 1;
    const string Evening = "tessim-evening";

    static readonly int[] waveOrigins = [9, 40, 49, 90];

    readonly Label scoreCurrentLabel = Plaster.Number("", 70, "Score"), scoreBestLabel = Plaster.Number("", 44, "Best");
    readonly Label multiLineCelebrationText = Look.Caption(size: 130, name: "word");
    readonly SceneObject celebration;
    Tween? tweenerScoreCurrent, tweenerScoreBest, celebrationSeq;
    bool isGameOverShown;

    /// <summary>The score beside the best one, over the board.</summary>
    public SceneObject Header { get; }

    /// <summary>Comes down over the board.</summary>
    public SceneObject Celebration => celebration;

    static GamePlay Play => GamePlay.Instance!;
    static MorvanePlayer Player => MorvanePlayer.Instance;
    static MorvaneGameEcon Econ => MorvaneGameEcon.Instance;

    /// <summary>Once in a game, and not in the very first one.</summary>
    static bool isHighScoreMessageShown { get => Preferences.GetInt(HighScoreShown) == 1; set => Preferences.SetInt(HighScoreShown, value ? 1 : 0); }

    public TessimGameplayUIZenController()
    {
        scoreCurrentLabel.Object.Size = new(420, 90);
        scoreBestLabel.Object.Size = new(330, 70);
        Header = new SceneObject("Scores") { Plaster.Plate(34, 8), scoreCurrentLabel.Object.At(30, 0, Anchors.Left), scoreBestLabel.Object.At(-30, 0, Anchors.Right) };
        Header.Size = new(860, 112);
        (scoreCurrentLabel.Object.Pivot, scoreBestLabel.Object.Pivot) = (new(0, 0.5f), new(1, 0.5f));
        multiLineCelebrationText.Outline = new(14, Plaster.Cobalt);
        celebration = new SceneObject("Celebration") { Active = false, Content = { new Canvas { Order = Depth.Flights + 1 }, multiLineCelebrationText } };
    }

    protected override void OnStarted()
    {
        Play.OnLevelDataInitialized += OnLevelInitialized;
        Play.OnGameOver += OnGameOver;
        Play.OnShapePlaced += OnShapePlaced;
        Play.OnShapesChecked += OnShapesChecked;
        Play.OnBlocksCleared += OnBlocksCleared;
        Scenes.FindTagged(ScreenFaderV2.BackgroundTag)?.Get<Background>()?.Show(Evening);
        AudioController.Instance?.music?.Play(MusicType.Menu, ZenMusic);
        this.DelayedCallEndOfFrame(() => Play.Init(GameMode.Zen));
    }

    /// <summary>
    /// Leaving in the middle of a game is tracked here with Out Of Moves false; after a game over
    /// the flag is set and OnGameOver has already reported it.
    /// </summary>
    protected override void OnDestroyed()
    {
        if (Play?.CurrentLevel != null && !isGameOverShown)
            TrackModeComplete(isOutOfMoves: false);
    }

    void OnLevelInitialized(Level level)
    {
        ShowScore(Player.zenModeScoreCurrent);
        ShowBest(Player.zenModeScoreBest);
        // With no best score yet, the first points would already beat it, so the message counts as
        // shown for this game. OnGameOver clears the flag for the next one.
        if (Player.zenModeScoreBest < 1)
            isHighScoreMessageShown = true;
        isGameOverShown = false;
        GameBoardGenerator.Instance!.waves.Run(waveOrigins[Random.Shared.Next(waveOrigins.Length)]);
        App.Tracker.track("Zen Mode Start", new() { ["Resumed"] = Player.zenModeScoreCurrent > 0, ["Starting Score"] = Player.zenModeScoreCurrent });
    }

    void ShowScore(int score) => scoreCurrentLabel.Text = string.Format(Localization.Localize("score_#_upper", "SCORE: {0}"), LocalNumbers.Show(score));
    void ShowBest(int score) => scoreBestLabel.Text = string.Format(Localization.Localize("best_#_upper", "BEST: {0}"), LocalNumbers.Show(score));

    void OnShapePlaced(ShapeInfo shape)
    {
        Player.zenModePiecesPlacedCurrent++;
        UpdatePlayerScore(shape.Cells.Count * Econ.zenBaseScorePerBlock);
    }

    void OnBlocksCleared(IReadOnlyList<Line> lines)
    {
        if (lines.Count == 0)
            return;
        // A cell shared by two crossing lines counts in both: two lines of nine cells give 18
        // cells, not 17. The bonus is looked up by the number of lines and is zero for a number
        // without an entry.
        UpdatePlayerScore(lines.Sum(line => line.Cells.Count) * Econ.zenBaseScorePerBlock + Econ.zenLineClearScoreBonus.GetValueOrDefault(lines.Count));
        // UpdatePlayerScore may just have begun "New Best!"; this word then takes its place, as
        // Celebrate finishes the running banner first.
        if (lines.Count >= LinesForBanner)
            Celebrate(lines.Count switch { 4 => "Amazing!", 5 => "Wow!", 6 => "Incredible!", _ => "Good!" });
    }

    void UpdatePlayerScore(int scoreToAdd)
    {
        // Both are read before the sums change, since the counters must start from the old values.
        var (from, best) = (Player.zenModeScoreCurrent, Player.zenModeScoreBest);
        Player.zenModeScoreCurrent += scoreToAdd;
        Player.zenModeScoreLifetime += scoreToAdd;
        tweenerScoreCurrent?.Kill();
        tweenerScoreCurrent = Tweens.Count(from, Player.zenModeScoreCurrent, CountSeconds, ShowScore).On(this);
        // A tie is no new best: with a best of 100, reaching 100 returns here and reaching 105
        // goes on.
        if (best >= Player.zenModeScoreCurrent)
            return;
        Player.zenModeScoreBest = Player.zenModeScoreCurrent;
        if (!isHighScoreMessageShown)
            Celebrate("New Best!");
        isHighScoreMessageShown = true;
        tweenerScoreBest?.Kill();
        tweenerScoreBest = Tweens.Count(best, Player.zenModeScoreBest, CountSeconds, ShowBest).On(this);
    }

    void Celebrate(string word)
    {
        // Finishing the old sequence runs its last step, which hides the banner, so it has to come
        // before the banner is made active again.
        celebrationSeq?.Complete();
        multiLineCelebrationText.Text = word;
        (celebration.Active, celebration.Y) = (true, BannerHidden);
        // Half a second down, one second in place and half a second up: two seconds in all.
        celebrationSeq = new Sequence()
            .Append(celebration.MoveYTo(0, BannerSeconds).Ease(Ease.OutBack))
            .Wait(BannerStays)
            .Append(celebration.MoveYTo(BannerHidden, BannerSeconds).Ease(Ease.InBack))
            .Then(() => celebration.Active = false).On(this);
    }

    void OnShapesChecked(bool canFit)
    {
        if (!canFit)
            Play.GameOver(false);
    }

    void OnGameOver(bool success)
    {
        if (isGameOverShown)
            return;
        TrackModeComplete(isOutOfMoves: true);
        (isHighScoreMessageShown, isGameOverShown) = (false, true);
        Popups.Open(new TessimGameOverZenScreen());
    }

    static void TrackModeComplete(bool isOutOfMoves) => App.Tracker.track("Zen Mode Complete", new()
    {
        ["Score"] = Player.zenModeScoreCurrent, ["# Pieces Placed"] = Player.zenModePiecesPlacedCurrent, ["Out Of Moves"] = isOutOfMoves,
    });
}
