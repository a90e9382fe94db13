/*
 * Offers a lost level back for videos or for coins, or leads on to the game over window. The
 * number of videos watched is kept in the manager, not here, so it outlasts this window. Each
 * finished video raises it and renews the button's text; once enough are watched, the same button
 * uses the continue instead of showing another one.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>After a lost level: go on, for a video or for coins, or leave it.</summary>
public sealed class MinigamesContinue_Window : MinigamesWindow
{
    /// <summary>What a continue brings, by the game's number: lives are counted, in other games one goes on where one was.</summary>
    static readonly Dictionary<int, (int Hearts, bool IsLives)> styles = new()
    {
        [1] = (3, true), [4] = (0, true), [5] = (3, true), [6] = (3, true), [8] = (3, true), [10] = (3, true), [12] = (3, true), [14] = (3, true),
    };

    /// <summary>
    /// Keyed by the game's id, while the styles go by its number. A game that is not listed gets
    /// the enum's zero value.
    /// </summary>
    static readonly Dictionary<string, TrackerPurchasePoints> points = new()
    {
        ["EmojiPair"] = TrackerPurchasePoints.MG_EmojiPair_Continue_OOC, ["ImageQuiz"] = TrackerPurchasePoints.MG_Imagequiz_Continue_OOC,
        ["SnakeBlock"] = TrackerPurchasePoints.MG_WordSnake_Continue_OOC, ["ArrowWheel"] = TrackerPurchasePoints.MG_WordArrows_Continue_OOC,
        ["Whack"] = TrackerPurchasePoints.MG_WhackAMelon_Continue_OOC, ["WordQuiz"] = TrackerPurchasePoints.MG_Wordquiz_Continue_OOC,
    };

    PushButton video = null!;

    /// <summary>
    /// A game without an entry gives one heart and counts as going on where one was. Zero hearts
    /// make Life show the snake without a number.
    /// </summary>
    static (int Hearts, bool IsLives) Style => styles.GetValueOrDefault(MinigameManager.CurrentMinigameIndex, (1, false));

    bool HasWatched => Manager.numVideosWatched >= Manager.numVideosRequired || Manager.QAHACK_FreeContinues;

    protected override SceneObject Content()
    {
        var (rank, data) = (Manager.GetCurrentRank, Manager.GetCurrentPlayerData);
        // Rounded before the comparison below: 99.6 becomes 100, and the sentence about the few
        // who get here is left out.
        var share = decimal.Round(Share(rank, data));
        // Made without a text. UpdateVideoButton writes it before the view is returned, and needs
        // this field to be set by then.
        video = Push("WatchVideo", "", Tone.Action, WatchVideo, ButtonWidth, 156, "video");
        video.Object.Name = "ContinuePlay";
        var view = Card(Width,
            Heading(Localization.Localize("continue_q_upper", "CONTINUE?")),
            Life(),
            Way(Manager.GetPlayerLevelInCurrentRank - data.checkpointLevel, Manager.GetLevelsToNextCheckpoint, rank.Color),
            share < 100 ? Paragraph(string.Format(Localization.Localize("#_pct_reach_point", "Only {0}% of players reach this point"), LocalNumbers.Show(share))) : null,
            video.Object,
            Push("UseCoins", $"{LocalNumbers.Show(Manager.GetCurrentContinueCost)}  {Localization.Localize("continue_with_coins_upper", "CONTINUE w/ COINS")}", Tone.Quiet, UseCoins, ButtonWidth, 156, "coin").Object,
            Plain("NoThanks", Localization.Localize("no_thanks", "No, thanks"), Decline));
        UpdateVideoButton();
        return view;
    }

    static SceneObject Life()
    {
        var heart = Icon(Style.Hearts > 0 ? "heart" : "snake", 210).Object;
        return Style.Hearts > 0 ? InRow(6, heart, Heading($"+{Style.Hearts}", 110).Object) : heart;
    }

    /// <summary>Between this rank's share of the players and that of the one before, by the next checkpoint.</summary>
    internal static decimal Share(MinigameLevelRank rank, MinigamePlayerData data)
    {
        // The first rank starts from all players, 100%. Say the rank before was completed by 60%
        // and this one by 40%, with 5 checkpoints: if the next is at index 2, the share is 60 +
        // (40 - 60) * 2 / 4 = 50. Index 0 gives the 60, the last index the 40.
        var from = data.rankIndex == 0 ? 100 : Manager.GetRankData.ranks[data.rankIndex - 1].percentPlayersComplete;
        // FindIndex gives -1 when no checkpoint lies ahead; that is raised to 0 and yields the
        // share of the rank before.
        var next = Math.Max(0, rank.rankCheckpoints.FindIndex(checkpoint => checkpoint > data.checkpointLevel));
        // A rank with a single checkpoint would divide by zero without the lower bound of 1.
        return from + (rank.percentPlayersComplete - from) * next / Math.Max(1, rank.rankCheckpoints.Count - 1);
    }

    void UpdateVideoButton()
    {
        var (watched, required) = (Manager.numVideosWatched, Manager.numVideosRequired);
        // With 3 required and 1 watched the text asks for 2 videos; with one to go it has no
        // number, and with none it only says continue.
        LabelOf(video.Object).Text = HasWatched ? Localization.Localize("continue_upper", "CONTINUE")
            : required - watched == 1 ? Localization.Localize("continue_with_video_upper", "CONTINUE w/ VIDEO")
            : string.Format(Localization.Localize("continue_with_#_videos_upper", "CONTINUE w/ {0} VIDEOS"), required - watched);
    }

    void WatchVideo()
    {
        if (HasWatched)
        {
            Close();
            Manager.UseVideoContinue();
            return;
        }
        var tag = Style.IsLives ? AdPlacementTag.rewarded_mg_lives : AdPlacementTag.rewarded_mg_continue;
        // No controller and no video both end up here as not true, and the message follows. It
        // leads back to a new window, which finds the count in the manager unchanged.
        if (AdsUIController.Instance?.ShowIncentivizedVideo(tag, adCapExempt: true, OnVideoWatched) == true)
            return;
        LeadTo(new Message
        {
            Title = Localization.Localize("unavailable_upper", "UNAVAILABLE"), Text = Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."),
            Answers = { new(Localization.Localize("try_again_later_upper", "TRY AGAIN LATER")) },
        }, static () => new MinigamesContinue_Window());
    }

    void OnVideoWatched()
    {
        Manager.AdWatched();
        Manager.numVideosWatched++;
        // Equal, not at least: the entry is booked once, by the video that completes the number.
        // Its amount is 0, so only the reason is told.
        if (Manager.numVideosWatched == Manager.numVideosRequired)
            Currency.Coins.Pay(0, Style.IsLives ? "MG Lives From Ads" : "MG Continue From Ads");
        UpdateVideoButton();
    }

    void UseCoins()
    {
        // Too few coins leave this window open behind the offer, so the player can press again
        // after buying.
        if (Currency.Coins.Balance >= Manager.GetCurrentContinueCost)
        {
            Close();
            Manager.BuyContinue();
            return;
        }
        var point = PurchaseProxy.CurrentPurchasePoint = points.GetValueOrDefault(MinigameManager.CurrentMinigameId);
        Features.Any(feature => feature.OfferCoins(point));
    }

    void Decline()
    {
        // Videos watched towards this continue must not count for the next one.
        Manager.numVideosWatched = 0;
        Close();
        Popups.Open(new MinigamesGameOver_Window());
    }
}
