/*
 * Lets a member pick one of several amounts of coins and give it to the club, then wait until the
 * next gift is allowed. View builds a button for each amount, Choose marks one, and Give checks
 * the balance before it sends the gift. Refresh sets the texts, the meter and the buttons from the
 * club's data, the chosen index and isWaiting.
 */
using static Game.Look;

namespace Game;

/// <summary>The player gives coins to the club, once a day: they raise its level.</summary>
public sealed class ClubLevelContribution_Window : ClubPopup
{
    readonly Label level = Heading(size: 60, name: "level"), needed = Paragraph(size: 44, name: "needed");
    readonly Meter progress = Meter.View("progress", 640);
    readonly List<PushButton> choices = [];
    SceneObject countdown = null!;
    PushButton give = null!;
    /// <summary>
    /// An index into SupportOptions, counted from 0: the second amount is chosen at the start, so
    /// there must be at least two.
    /// </summary>
    int selected = 1;
    bool isWaiting;

    /// <summary>
    /// Worked out from the profile at each use, so a newly recorded gift moves the countdown by
    /// itself.
    /// </summary>
    static DateTime Next => Data.MyProfile.ContributedAt + LeaguesEconomy.AllowedDonationInterval;

    protected override bool NeedsClub => true;

    protected override SceneObject View()
    {
        foreach (var (index, amount) in LeaguesEconomy.SupportOptions.Index())
            choices.Add(Push($"Give{index + 1}", LocalNumbers.Show(amount), Tone.Quiet, () => Choose(index), 272, 140, "coin"));
        give = Push("GiveCoins", Localization.Localize("contribute_upper", "CONTRIBUTE"), Tone.Forward, Give, 560, 140);
        return Card(920,
            Icon("home", 170),
            level, progress, needed,
            Choices(20, [.. choices]),
            countdown = Countdown.View(() => Next, Refresh, format: Countdown.Clock),
            give,
            Closer(Close));
    }

    protected override void Refresh()
    {
        // The base class closes the window only once the data is known, so the club can still be
        // missing here; the parts then stay as they are.
        if (Data.MyGuild is not { } club)
            return;
        var (given, wanted) = club.LevelProgress;
        level.Text = string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), club.guildLevel);
        needed.Text = club.IsAtTop ? Localization.Localize("max_club_level", "Maximum Club Level!")
            : string.Format(Localization.Localize("num_coins_remaining", "{0} Coins Remaining"), LocalNumbers.Show(Math.Max(0, wanted - given)));
        // At the top level the meter is full and nothing is divided.
        progress.Share = club.IsAtTop ? 1 : (float)(given / wanted);
        var mustWait = Next > DateTimeCheat.UtcNow;
        countdown.Active = mustWait;
        give.Interactable = !isWaiting && !mustWait && !club.IsAtTop;
        for (var i = 0; i < choices.Count; i++)
            choices[i].Object.Paint(i == selected ? Tone.Action : Tone.Quiet);
    }

    void Choose(int index)
    {
        selected = index;
        Refresh();
    }

    void Give()
    {
        var coins = LeaguesEconomy.SupportOptions[selected];
        // With too few coins nothing is sent; the features get the chance to offer some.
        if (Currency.Coins.Balance < coins)
        {
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Club_Contribute_OOC));
            return;
        }
        // Set before the call and shown by Refresh, so that a second tap can't send another gift
        // meanwhile.
        isWaiting = true;
        Refresh();
        Data.ContributeCoins(coins, isDone =>
        {
            // Released after a failure too, or no further gift could be made from this window.
            isWaiting = false;
            if (isDone && Object.Exists())
                level.Object.PunchScale(0.25f, 0.4f);
        });
    }
}
