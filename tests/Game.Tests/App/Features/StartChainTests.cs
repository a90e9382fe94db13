/*
 * Drives the start chain by arriving in the lobby, opening a level or coming back to the app, and
 * checks which popups it brings and when. Due is a feature with a single popup that counts how
 * often it is asked and by default opens a message titled after its step, which Shown reads.
 * GreetWith comes before the arrival under test, because it replaces the features and makes the
 * chain forget its past.
 */
using Engine;

namespace Game.Tests;

/// <summary>What is due when the player arrives.</summary>
public sealed class StartChainTests : BoardWorld
{
    /// <summary>
    /// Where also is given it runs instead of the message, so a test can throw, end the visit or
    /// leave the screen empty.
    /// </summary>
    sealed class Due(StartStep step, Action<StartVisit>? also = null, StartKind kind = StartKind.Due) : Feature
    {
        public int Asked;
        public Func<bool>? WaitsForLevel;

        /// <summary>
        /// Built anew at each read, so a WaitsForLevel set after the constructor still counts.
        /// </summary>
        public override IEnumerable<StartPopup> StartPopups =>
        [
            new(step, kind, visit =>
            {
                Asked++;
                if (also != null)
                    also(visit);
                else
                    Popups.Open(new Message { Title = $"{step}", Text = "" });
            }) { WaitsForLevel = WaitsForLevel },
        ];
    }

    /// <summary>
    /// Empty when no Message is on top, which the loops below take as the end of the chain.
    /// </summary>
    static string Shown => WindowManager.Instance!.CurrentWindow is Message message ? message.Title : "";

    static void CloseShown()
    {
        WindowManager.Instance!.CloseCurrentWindow();
        Frame(40);
    }

    /// <summary>The title's own features keep quiet.</summary>
    static void GreetWith(Feature[] features)
    {
        OpenLobby();
        // Must stand before Create, or it would drop the test's own features as well.
        Features.Forget();
        StartChain.Forget();
        Features.Create(features);
    }

    [Fact]
    public void Popups_come_one_after_another_in_their_order()
    {
        // Registered out of order on purpose: the step decides the order, and the one that throws
        // is logged without stopping the others.
        GreetWith([new Due(StartStep.Pets), new Due(StartStep.DailyBonus), new Due(StartStep.Alphabet, _ => throw new InvalidOperationException()), new Due(StartStep.Consent)]);
        OpenLobby(isGreeted: true);
        foreach (var step in new[] { "Consent", "DailyBonus", "Pets", "" })
        {
            Assert.Equal(step, Shown);
            CloseShown();
        }
        // Cuts the text at its first colon and then takes what follows the last dot, which leaves
        // the bare type name.
        Assert.Equal(nameof(InvalidOperationException), Assert.Single(Errors).Text.Split(':')[0].Split('.')[^1]);
        Errors.Clear();
    }

    /// <summary>Each arrival of a sitting, and what it brought.</summary>
    [Fact]
    public void What_isnt_due_comes_one_at_a_time()
    {
        const int day = 24 * 60;
        var clock = new MovableClock();
        DateTimeCheat.Device = clock;
        var (review, email) = (new Due(StartStep.Review, kind: StartKind.Request), new Due(StartStep.EmailCollection, kind: StartKind.Request));
        GreetWith([new Due(StartStep.DailyBonus), review, new Due(StartStep.LiveEvents, kind: StartKind.News), email]);
        // Each row has the player's level, the minutes since the row before and the titles
        // expected. The bonus comes each time, with at most one request or piece of news. News
        // shown at 51 returns at 54 but not at 53. The email comes 24 minutes after the review (1
        // + 1 + 1 + 1 + 20), yet the next request takes days.
        foreach (var (level, minutes, met) in new[]
        {
            (50, 0, "DailyBonus Review"), (50, 1, "DailyBonus"), (51, 1, "DailyBonus LiveEvents"), (53, 1, "DailyBonus"), (54, 1, "DailyBonus LiveEvents"), (55, 20, "DailyBonus EmailCollection"),
            (55, 20, "DailyBonus"), (55, 7 * day, "DailyBonus Review"), (56, 20 * day, "DailyBonus EmailCollection"),
        })
        {
            clock.Time += TimeSpan.FromMinutes(minutes);
            OpenLobby(playerLevel: level, isGreeted: true);
            var shown = new List<string>();
            // Closing one popup lets the next open, so this collects the whole chain.
            for (; Shown != ""; CloseShown())
                shown.Add(Shown);
            // Level and minutes stand on both sides only so that a failure names its row.
            Assert.Equal((level, minutes, met), (level, minutes, string.Join(' ', shown)));
        }
    }

    /// <summary>Else one that only comes in a level would never have its turn after one that comes in the lobby each day.</summary>
    [Fact]
    public void The_lobby_leaves_a_turn_to_the_level()
    {
        var isWaiting = true;
        var (lobby, level) = (new Due(StartStep.Review, kind: StartKind.Request), new Due(StartStep.Invites, kind: StartKind.Request) { WaitsForLevel = () => isWaiting });
        GreetWith([lobby, level]);
        // The review was last shown ten days ago and the latest request of any kind one day ago.
        // Only the waiting level request holds the lobby back, as the second arrival shows.
        SecretPreferences.SetTime("last_start_request_Review", DateTimeCheat.UtcNow.AddDays(-10));
        SecretPreferences.SetTime("last_start_request", DateTimeCheat.UtcNow.AddDays(-1));
        OpenLobby(isGreeted: true);
        Assert.Equal("", Shown);
        isWaiting = false;
        OpenLobby(isGreeted: true);
        Assert.NotEqual("", Shown);
    }

    [Fact]
    public void What_still_waits_isnt_opened_again()
    {
        var (bonus, pets) = (new Due(StartStep.DailyBonus), new Due(StartStep.Pets));
        GreetWith([bonus, pets]);
        OpenLobby(isGreeted: true);
        ComeBack(after: 5);
        // Both were asked on arrival, and the pets wait behind the bonus. Once the bonus is
        // closed, coming back asks for it again but not for the pets, which are still open.
        Assert.Equal((1, 1), (bonus.Asked, pets.Asked));
        CloseShown();
        ComeBack(after: 5);
        Assert.Equal((2, 1), (bonus.Asked, pets.Asked));
    }

    [Fact]
    public void A_step_can_end_the_chain()
    {
        var later = new Due(StartStep.GameOfTheDay);
        // Registered last but asked first, so ending the visit here keeps the later step from
        // being asked.
        GreetWith([later, new Due(StartStep.AdvancedPlayer, visit => visit.IsOver = true)]);
        OpenLobby(isGreeted: true);
        Assert.Equal(0, later.Asked);
    }

    [Fact]
    public void Nothing_comes_between_a_finger_and_its_word()
    {
        // Opens nothing, so no waiting popup can be the reason why it isn't asked again.
        var due = new Due(StartStep.DailyBonus, _ => { });
        GreetWith([due]);
        Open(Level("C|A|T", "ACT|CAT"));
        Assert.Equal(1, due.Asked);
        // The finger stays down until the release below. Coming back meanwhile asks nothing; the
        // release brings the delayed turn without another return.
        Drag("AC");
        ComeBack(after: 5);
        Assert.Equal(1, due.Asked);
        Pointer.Release(Screen.ToWindow(Pointer.Position));
        Frame(2);
        Assert.Equal(2, due.Asked);
    }

    /// <summary>
    /// The arrival counts as 1, so 2 means that the return counted too. An absence of 0.2 seconds
    /// is too short, and one during a transaction doesn't count however long it is here.
    /// </summary>
    [Theory]
    [InlineData(AppPauseIntent.None, 5, 2)]
    [InlineData(AppPauseIntent.None, 0.2, 1)]
    [InlineData(AppPauseIntent.Transaction, 5, 1)]
    public void Coming_back_counts_unless_the_game_itself_was_the_reason(AppPauseIntent intent, double seconds, int asked)
    {
        var due = new Due(StartStep.DailyBonus, _ => { });
        GreetWith([due]);
        OpenLobby(isGreeted: true);
        TrackingComponent.CurrentIntent = intent;
        ComeBack(seconds);
        Assert.Equal(asked, due.Asked);
    }

    static void ComeBack(double after)
    {
        Loop.SetFocus(false);
        // Sixty frames make a second, so 0.2 gives 12 frames and 5 gives 300.
        Frame((int)(after * 60));
        Loop.SetFocus(true);
        Frame(2);
    }
}
