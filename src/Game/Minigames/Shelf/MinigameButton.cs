/*
 * Builds one row of the shelf from the saved progress of its game, and starts that game on a tap.
 * Choose takes one of three ways: play at once when the pack is there, ask for a connection when
 * offline, or download first and then play. While a download or a start is under way, the shelf is
 * told that it is loading.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>A game on the shelf: its emblem, name, rank and the way through it. A small arrow marks one that is still to be fetched.</summary>
sealed class MinigameButton(MiniGame game, MinigamesPopup shelf)
{
    const float Emblem = 144, Left = 180, BarWidth = 256;

    readonly PushButton push = new();
    readonly SceneObject emblem = Box("emblem", Emblem, Emblem), badge = Box("badge", 64, 64);

    /// <summary>
    /// A game without a pack counts as loaded. The others are asked about anew at each read, so a
    /// later tap sees a pack that has come meanwhile.
    /// </summary>
    bool IsLoaded => game.dlcPack.Length == 0 || DLCManager.IsAssetAvailable(game.dlcPack, App.Configuration.dlcConfig.version);

    public SceneObject View()
    {
        var data = MinigamePlayerData.Load(game.id);
        var rank = MinigameLevelRank.RankIndexToName(data.rankIndex);
        push.Clicked = Choose;
        var view = new SceneObject(game.id)
        {
            push, new ButtonSound(),
            new Shape { Fill = SKColors.White, Radius = 40, Lip = new(7, Palette.Hex("#DCD7E8")), Shadow = new(6, 8, Palette.Ink.Fade(0.2f)) },
            PaintEmblem().At(16 + Emblem / 2, 0, Anchors.Left),
            Line(game.name, 40, Palette.Ink, 40),
            Line(MinigameLevelRank.StandingOf(rank, data.GetCheckpointsCompletedInRank()), 30, Palette.SoftInk, -8),
        };
        // The share counts checkpoints, not levels: at checkpoint level 25 those at 5, 15 and 25
        // are passed, so the way shows 3 of 7, about 0.43.
        var way = Meter.View("way", BarWidth, 20);
        (way.Color, way.Share, way.Text) = (MinigameLevelRank.ColorOf(rank), data.LevelsForNextRank(), "");
        view.Add(way.Object.At(Left + BarWidth / 2, -54, Anchors.Left));
        if (data.rankIndex > 0)
        {
            var medal = Icon("star", 62);
            // Replaces the star's picture with the rank's own, such as "ranks/gold" for index 1.
            medal.Sprite = Resources.Sprite($"ranks/{rank.ToLowerInvariant()}");
            view.Add(medal.Object.At(-52, -6, Anchors.Right));
        }
        return view;
    }

    public void ToggleInteractable(bool isInteractable) => push.Interactable = isInteractable;

    public static string EmblemOf(MiniGame game) => $"minigames/emblems/{game.id}";

    SceneObject PaintEmblem()
    {
        emblem.Add(new Image(Resources.Sprite(EmblemOf(game))) { Touchable = false });
        if (!IsLoaded)
        {
            badge.Add(new Shape { Fill = Palette.Ink, IsOval = true, Outline = new(5, SKColors.White), Touchable = false });
            badge.Add(Icon("download", 34, SKColors.White));
            emblem.Add(badge.At(-4, 4, Anchors.BottomRight));
        }
        return emblem;
    }

    static SceneObject Line(string text, float size, SKColor color, float y)
    {
        var line = Heading(text, size, color);
        line.Align = Align.Left;
        line.FitLine(size, size * 0.6f);
        line.Object.Size = new(BarWidth, size * 1.3f);
        return line.Object.At(Left + BarWidth / 2, y, Anchors.Left);
    }

    void Choose()
    {
        if (IsLoaded)
        {
            Play();
            return;
        }
        if (!NetworkConnectivityPinger.Connected)
        {
            shelf.Close();
            // The shelf is already closed here, so the callback opens a new one.
            Popups.Open(Message.InternetRequired(static () => Popups.Open(new MinigamesPopup())));
            return;
        }
        shelf.ToggleLoading(true);
        badge.Active = false;
        var turning = emblem.Add(new Turning(-300));
        DLCManager.Instance?.DownloadResource("word_games", game.dlcPack, App.Configuration.dlcConfig.version, bundle =>
        {
            turning.Enabled = false;
            // The shelf may have been closed during the download: then no game starts and no
            // message comes.
            if (!shelf.Exists())
                return;
            emblem.Rotation = 0;
            shelf.ToggleLoading(false);
            // A null bundle means failure: the arrow comes back, and the row can be tapped for
            // another try.
            badge.Active = bundle == null;
            if (bundle != null)
                Play();
            else
                Popups.OpenNext(new Message { Text = Localization.Localize("minigame_not_fetched", "This game couldn't be fetched. Please try again later.") });
        });
    }

    void Play()
    {
        // Without a bootstrapper, or while it loads a scene, the tap is dropped before the shelf
        // is marked as loading, since nothing in this method would undo that.
        if (Bootstrapper.Instance is not { IsLoadingScene: false } bootstrapper)
            return;
        shelf.ToggleLoading(true);
        bootstrapper.HandlePlayMinigame(game.deeplinkIndex);
    }
}
