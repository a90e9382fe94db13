/*
 * Checks how often the game asks players to recommend it and to leave their address, and what the
 * address earns them. DaysShown plays through a number of days on the shared clock and lists those
 * on which the popup came up; the tests compare that list as text. The clock runs on between
 * calls, so a later call continues where the earlier one stopped.
 */
using Engine;

namespace Game.Tests;

/// <summary>When players are asked for friends and for their address.</summary>
public sealed class PromptTests : PopupWorld
{
    readonly MovableClock clock = new();

    public PromptTests()
    {
        DateTimeCheat.Device = clock;
        NetworkConnectivityPinger.Connected = true;
        App.Player.level = 121;
    }

    /// <summary>What a feature shows when the player comes to a level once a day; each is closed at once.</summary>
    string DaysShown<T>(StartPopup popup, int days) where T : Popup
    {
        var shown = new List<int>();
        // The clock moves in the loop's own step, so a day without a popup, which leaves by
        // continue, passes as well.
        for (var day = 0; day < days; day++, clock.Time += TimeSpan.FromDays(1))
        {
            popup.Show(new() { IsInLevel = true });
            Frame(2);
            if (Popups.Find<T>() is not { } open)
                continue;
            shown.Add(day);
            open.Close();
            Frame(60);
        }
        return string.Join(' ', shown);
    }

    [Fact]
    public void The_game_is_recommended_three_times_a_week_apart_and_then_rests()
    {
        var manager = new InviteManager();
        var recommend = manager.StartPopups.Last();
        App.Player.level = 120;
        Assert.Equal("", DaysShown<RecommendPopup>(recommend, 1));
        App.Player.level = 121;
        // Three times a week apart, then 21 days of rest from day 14 to day 35, and the same
        // again. One level lower nothing is shown.
        Assert.Equal("0 7 14 35 42 49", DaysShown<RecommendPopup>(recommend, 55));
    }

    [Fact]
    public void The_address_is_asked_for_every_two_weeks_until_it_is_given_for_coins()
    {
        var ask = new EmailCollectManager().StartPopups.Single();
        App.Player.level = 50;
        Assert.Equal("", DaysShown<EmailCollectPopup>(ask, 1));
        App.Player.level = 51;
        // Fourteen days have to be over in full, so with one visit a day the next question comes
        // on the fifteenth.
        Assert.Equal("0 15 30", DaysShown<EmailCollectPopup>(ask, 40));

        clock.Time += TimeSpan.FromDays(15);
        ask.Show(new());
        Frame(60);
        var before = Currency.Coins.Balance;
        var entry = Elements.FindVisible("Email")!.Get<TextInput>()!;
        var submit = Elements.FindVisible("Submit")!.Get<Button>()!;
        // An address without a dot after the at sign keeps the button locked.
        entry.Text = "anna@example";
        Assert.False(submit.Interactable);
        entry.Text = "anna@example.org";
        submit.Click();
        Assert.Equal((before + 150, "anna@example.org"), (Currency.Coins.Balance, App.Player.Email));
        Popups.Find<EmailCollectPopup>()!.Close();
        Frame(60);
        // Thirty days would be enough for the question to return, so the silence shows that the
        // given address ends it.
        Assert.Equal("", DaysShown<EmailCollectPopup>(ask, 30));
    }
}
