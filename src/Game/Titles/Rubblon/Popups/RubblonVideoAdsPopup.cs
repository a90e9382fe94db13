/*
 * Counts watched videos and asks the service for scratch cash when there are enough. A tap goes to
 * OnWatchVideoClick, which starts a video or explains why there is none. The ad controller gets
 * two callbacks: OnVideoResponse adds to the stored count, and ShowState brings button and note up
 * to date. The count lives in the preferences, not in the popup, so closing it loses nothing.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>Some videos bring scratch cash. Those that were watched count on, also beyond the program's end.</summary>
public sealed class RubblonVideoAdsPopup : Popup
{
    const string Watched = "VideosWatched";

    readonly Label note = Paragraph("", 40, Palette.DeepAccent, "note");
    NetworkedButton watch = null!;
    /// <summary>
    /// The count when the current video was started. ShowState compares with it: 1 then and 2 now
    /// means that the video has counted.
    /// </summary>
    int seen;

    /// <summary>
    /// At least 1, so that a price record without this number doesn't ask for zero videos.
    /// </summary>
    static int Needed => Math.Max(1, RubblonEcon.Current.rvkVideosPerGlimmerbuck);

    static int NumberOfAdsWatched
    {
        get => SecretPreferences.GetInt(Watched);
        set
        {
            // Written out at once, so the count survives even if the program ends right after the
            // video.
            SecretPreferences.SetInt(Watched, value);
            PreferenceSaver.SavePlayerPrefs();
        }
    }

    static string Progress => string.Format(Localization.Localize("rvk_watch", "WATCH {0}/{1}"), NumberOfAdsWatched, Needed);

    protected override SceneObject View()
    {
        var reward = RubblonCurrencyDisplay.Dollars(SweepstakesController.Instance.VideoReward / 100m);
        watch = Push<NetworkedButton>("WatchVideo", Progress, Tone.Action, 620, icon: "rubblon-film");
        // Set apart from the making of the button, because this click also tells whether there is
        // a connection.
        watch.OnConnectionClick = OnWatchVideoClick;
        note.Object.Active = false;
        return Card(880,
            Heading(Localization.Localize("rvk_free_cash", "FREE CASH")),
            Shining("rubblon-ticket", 210),
            Paragraph(string.Format(Localization.Localize("rvk_watch_videos", "Watch {0} quick videos to earn {1} Scratch Cash FREE."), Needed, reward)),
            note,
            watch,
            Paragraph(Localization.Localize("rvk_each_day", "Without any videos, each new day begins with at least $1.00."), 36),
            Closer(Close));
    }

    /// <summary>
    /// Has three ends: no connection, no video, or a video under way. The comparison with true puts
    /// a missing ad controller together with one that has nothing to show. Both messages are given
    /// a function that makes this popup anew.
    /// </summary>
    void OnWatchVideoClick(bool connected)
    {
        if (!connected)
            LeadTo(Message.InternetRequired(), () => new RubblonVideoAdsPopup());
        else if (AdsUIController.Instance?.ShowIncentivizedVideo(AdPlacementTag.unknown, adCapExempt: false, OnVideoResponse, ShowState) != true)
            LeadTo(new Message
            {
                Title = Localization.Localize("unavailable_upper", "UNAVAILABLE"),
                Text = Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."),
                Answers = { new(Localization.Localize("try_again_later_upper", "TRY AGAIN LATER")) },
            }, () => new RubblonVideoAdsPopup());
        else
            seen = NumberOfAdsWatched;
    }

    /// <summary>The last one asks for the reward, which is announced when the service has given it.</summary>
    void OnVideoResponse()
    {
        // Reads, adds and saves in one step through the property.
        NumberOfAdsWatched++;
        // With 3 needed, the first two videos end here and only the third asks for the reward.
        if (NumberOfAdsWatched < Needed)
            return;
        // Set back before the request, so the next video counts towards a new reward and can't ask
        // for this one again.
        NumberOfAdsWatched = 0;
        SweepstakesController.Instance.VideoWatched(given: () =>
        {
            // The reward is in cents, as the popup expects, so it isn't divided here as it is for
            // the text in View.
            Popups.OpenNext(new RubblonGotScratchCashPopup { Cents = SweepstakesController.Instance.VideoReward });
            Close();
        });
    }

    /// <summary>The player is back; a video that was broken off doesn't count.</summary>
    void ShowState()
    {
        // The video may end after the popup has gone, and its label must not be touched then.
        if (IsClosing || IsDestroyed)
            return;
        LabelOf(watch.Object).Text = Progress;
        note.Text = NumberOfAdsWatched > seen ? Localization.Localize("thank_you_for_watching", "Thank you for watching!") : Localization.Localize("rvk_incomplete", "Only a video that is watched to its end counts.");
        note.Object.Active = true;
    }
}
