/*
 * Plays the moving of progress between devices with the game's own RestoreProgressManager against
 * a running server. The game's calls pass through Weather, which can cut an answer short after the
 * server has acted, while other devices are Installations that call the server directly. Ask
 * starts a request and waits until one of the manager's events fills the shared field told;
 * AskTwice loses the first answer and repeats the request. Codes are read from the mails that the
 * server writes into its data directory.
 */
using System.Text.RegularExpressions;

namespace Server.Tests;

/// <summary>An account can neither be stolen nor locked out, and its player always hears what becomes of it.</summary>
public sealed class AccountTests : ServerWorld
{
    const string Anna = "anna@example.org";

    readonly Weather weather = new();
    readonly RestoreProgressManager manager = new();
    /// <summary>
    /// The last thing the manager said; empty while no answer has come, which is what Ask waits on.
    /// </summary>
    string told = "";

    public AccountTests()
    {
        weather.Server = Server.Url;
        // Only the game goes through the weather. Installations are given Server.Url, so bad
        // weather doesn't touch them.
        App.ApiRequester!.ServerURL = weather.Url;
        PlayWith(manager);
        manager.OnImportResponded += response => told = response.ToString();
        manager.OnServerError += isConnection => told = isConnection ? "no connection" : "refused";
    }

    string Ask(Action request)
    {
        // Cleared before the request, or the answer to an earlier one would end the wait at once.
        told = "";
        request();
        Until(() => told.Length > 0);
        return told;
    }

    /// <summary>The server does it, and its answer gets lost. Then the player tries again.</summary>
    string AskTwice(Action request)
    {
        weather.Does = Weather.HalfABody;
        Assert.Equal("no connection", Ask(request));
        Errors.Clear();
        weather.Does = Weather.Fair;
        return Ask(request);
    }

    /// <summary>Another device that signs in, and takes the progress that is there if any.</summary>
    async Task<Installation> SignInElsewhere(int level)
    {
        // The coins follow from the level so that a move can be recognised by both: level 60
        // brings 600 coins.
        var device = await new Installation(Server.Url).Enter(level, coins: 10 * level);
        await device.Must("POST", $"/api/imports/{device.Id}/login", new { email = Anna });
        var answer = await device.Must("PUT", $"/api/imports/{device.Id}/verification", new { email = Anna, code = LastCode() });
        // This status comes when the address already has progress; import = 1 then takes it over.
        // Otherwise the device's own progress stays with the address.
        if (answer.GetProperty("status").GetString() == "progression")
            await device.Must("PUT", $"/api/imports/{device.Id}/login", new { import = 1 });
        return device;
    }

    /// <summary>
    /// Goes through the mails from the newest back and takes the first that holds six pairs of
    /// characters joined by dashes. Mails without such a code are passed over, and it throws if
    /// there is none.
    /// </summary>
    string LastLongCode() => Directory.GetFiles(Path.Combine(Data, "mail")).OrderByDescending(File.GetLastWriteTimeUtc)
        .Select(file => Regex.Match(File.ReadAllText(file), @"(\w\w-){5}\w\w").Value).First(code => code.Length > 0);

    [Fact]
    public async Task Every_step_of_a_move_can_lose_its_answer()
    {
        using var lost = await SignInElsewhere(60);
        App.Player.Email = Anna;
        // The server has acted on the first request already, so the second one must get the answer
        // that was lost and not an error.
        Assert.Equal("WaitingVerification", AskTwice(() => manager.OnEmailLogin(Anna)));
        // Read after both requests, so it is the code mailed last.
        var code = LastCode();
        // The same code is sent twice. The server took it the first time and must still know it
        // the second time.
        Assert.Equal("PreviousProgression", AskTwice(() => manager.ConfirmVerificationCode(code)));
        Assert.Equal("ImportSuccess", AskTwice(() => manager.ConfirmImport(true)));
        // Level, coins and id are all those of the lost device: this one carries on that account
        // and doesn't copy it.
        Assert.Equal((60, 600, lost.Id, true, false), (App.Player.level, Currency.Coins.Balance, App.Player.id, manager.IsLoggedIn, RestoreProgressManager.HasPreviousProgression));
        Sync();
        AssertAgreement(Data);

        weather.Does = Weather.HalfABody;
        Assert.Equal("no connection", Ask(manager.LogoutRequest));
        Errors.Clear();
        weather.Does = Weather.Fair;
        // The sign-out isn't asked for again. The next sync alone must leave the game with another
        // id and in agreement with the server.
        Sync();
        Assert.NotEqual(lost.Id, App.Player.id);
        AssertAgreement(Data);
    }

    [Fact]
    public async Task A_move_whose_answer_got_lost_is_heard_of_with_whatever_comes_next()
    {
        using var lost = await SignInElsewhere(60);
        App.Player.Email = Anna;
        Ask(() => manager.OnEmailLogin(Anna));
        Ask(() => manager.ConfirmVerificationCode(LastCode()));
        // Who plays on before choosing isn't signed out.
        Sync();
        manager.OnServerSync();
        Assert.False(manager.IsSignedOutElsewhere);
        weather.Does = Weather.HalfABody;
        Ask(() => manager.ConfirmImport(true));
        Errors.Clear();
        weather.Does = Weather.Fair;
        // The request has nothing to do with accounts. Its answer still has to bring the move
        // whose own answer was cut off, with level 60 and the other id.
        Answer(taken => App.ApiRequester!.DoGet($"/api/word/libraries/{App.Player.id}", taken));
        Assert.Equal((60, lost.Id, true), (App.Player.level, App.Player.id, manager.IsLoggedIn));
    }

    [Fact]
    public async Task Who_is_signed_out_by_another_device_is_told_and_can_come_back()
    {
        App.Player.level = 30;
        App.Player.Email = Anna;
        Sync();
        var id = App.Player.id;
        Ask(() => manager.OnEmailLogin(Anna));
        // No progress belongs to the address yet, so the code signs in at once and there is
        // nothing to choose between.
        Assert.Equal("LoginComplete", Ask(() => manager.ConfirmVerificationCode(LastCode())));
        Sync();
        Assert.True(manager.IsLoggedIn);

        // The address has progress by now, so this device drops its own level 3 and takes over the
        // account.
        using var other = await SignInElsewhere(3);
        // Played on elsewhere: the server now has level 31 while this device still has 30, which
        // tells the two apart below.
        await other.Must("PUT", $"/api/users/{id}", new { user = new { level = 31, credits = 5, total_purchase = 0 } });
        // Whatever the game asks.
        Answer(taken => App.ApiRequester!.DoGet("/api/game_events", taken));
        Until(() => !ServerHandler.Instance!.IsSyncing);
        manager.OnServerSync();
        // Being signed out takes nothing from the device: its own level 30 stays.
        Assert.Equal((false, true, 30), (manager.IsLoggedIn, manager.IsSignedOutElsewhere, App.Player.level));

        Ask(() => manager.OnEmailLogin(Anna));
        Assert.Equal("PreviousProgression", Ask(() => manager.ConfirmVerificationCode(LastCode())));
        Assert.Equal("ImportSuccess", Ask(() => manager.ConfirmImport(true)));
        // The account comes back under the same id and with the other device's level 31.
        Assert.Equal((31, id, false), (App.Player.level, App.Player.id, manager.IsSignedOutElsewhere));
    }

    [Fact]
    public async Task Progress_that_wasnt_chosen_comes_back_within_a_month()
    {
        using var first = await SignInElsewhere(60);
        App.Player.Email = Anna;
        Ask(() => manager.OnEmailLogin(Anna));
        Ask(() => manager.ConfirmVerificationCode(LastCode()));
        // False keeps this device's level 1 and sets the level 60 aside, and repeating the choice
        // must not change that.
        Assert.Equal("LoginComplete", AskTwice(() => manager.ConfirmImport(false)));
        Assert.Equal((1, true, false), (App.Player.level, manager.IsLoggedIn, RestoreProgressManager.HasPreviousProgression));
        // The other device hears of it with its next record.
        var answer = await first.Must("PUT", $"/api/users/{first.Id}", new { user = new { level = 60, total_purchase = 0, email = Anna, verified_email = true } });
        Assert.True(answer.GetProperty("user").GetProperty("signed_out").GetBoolean());

        // Taken from the mailbox before the next sign-in, which may send further mails.
        var code = LastLongCode();
        Clock.Time += TimeSpan.FromDays(30);
        Ask(() => manager.OnEmailLogin(Anna));
        // The code is accepted without its dashes and in small letters, as a person might type it.
        Assert.Equal("PreviousProgression", Ask(() => manager.ConfirmVerificationCode(code.Replace("-", "").ToLowerInvariant())));
        Assert.Equal("ImportSuccess", Ask(() => manager.ConfirmImport(true)));
        Assert.Equal((60, first.Id), (App.Player.level, App.Player.id));
    }

    [Fact]
    public async Task The_help_desks_code_is_typed_where_the_mailed_one_would_be()
    {
        using var lost = await new Installation(Server.Url).Enter(60);
        // The desk's answer begins with the code, so the part before the first space is taken.
        var code = Help(desk => desk.Link(lost.Support)).Split(' ')[0];
        App.Player.Email = "new@example.org";
        Ask(() => manager.OnEmailLogin("new@example.org"));
        Assert.Equal("PreviousProgression", Ask(() => manager.ConfirmVerificationCode(code)));
        // The desk's code stands for the progress and not for the address, so the move succeeds
        // without signing anyone in.
        Assert.False(manager.IsLoggedIn);
        Assert.Equal("ImportSuccess", Ask(() => manager.ConfirmImport(true)));
        Assert.Equal((60, lost.Id, false), (App.Player.level, App.Player.id, manager.IsLoggedIn));
    }

    /// <summary>Another number tries it for longer.</summary>
    static readonly int Days = int.TryParse(Environment.GetEnvironmentVariable("DAYS"), out var wanted) ? wanted : 3;

    /// <summary>Strangers in any number of networks ask for codes and guess, day after day. They also have accounts and codes of their own, which must buy them no further guess.</summary>
    [Fact]
    public async Task Guessing_opens_no_account_and_keeps_nobody_out()
    {
        using var owner = await SignInElsewhere(60);
        using var own = await new Installation(Server.Url).Enter();
        // A code of eight digits has 10^8 values.
        const double Codes = 1e8, DaysOfYear = 365;
        var (guesses, longest) = (0, 0);
        for (var day = 0; day < Days; day++)
        {
            // A working code for the stranger's own account, new each day, to be tried in between
            // the guesses.
            var ownCode = Help(desk => desk.Link(own.Support)).Split(' ')[0];
            for (var stranger = 0; stranger < 15; stranger++)
            {
                // Each stranger gets an address of its own on each day: stranger 4 on day 251
                // comes from 10.1.1.4.
                using var thief = await new Installation(Server.Url, $"10.{day / 250}.{day % 250}.{stranger}").Enter();
                for (var round = 0; round < 3; round++)
                {
                    await thief.Must("POST", $"/api/imports/{thief.Id}/login", new { email = Anna });
                    // Only guesses at an eight-character code count towards the odds; the last
                    // mail may hold something else.
                    var isCode = LastCode(Anna).Length == 8;
                    // Rounds 0 and 1 make two wrong guesses and then use the own code, which ends
                    // the round. Round 2 makes three wrong guesses and then tries the right code,
                    // which must fail. So a stranger gets at most 2 + 2 + 3 = 7 guesses that
                    // count.
                    for (var guess = 0; guess < 5; guess++)
                    {
                        // After three wrong ones even the right one is none.
                        var tried = guess == 3 ? LastCode(Anna) : guess == 2 && round < 2 ? ownCode : "00000000";
                        var isOwn = tried == ownCode;
                        var answer = await thief.Send("PUT", $"/api/imports/{thief.Id}/verification", new { email = Anna, code = tried });
                        if (isOwn)
                            break;
                        Assert.False(answer.GetProperty("success").GetBoolean());
                        guesses += isCode && guess < 3 ? 1 : 0;
                    }
                }
            }
            // Neighbours in the owner's network ask for as many as they get.
            for (var neighbour = 0; neighbour < 12; neighbour++)
            {
                // Without an address given, they come from the same network as the owner. Send is
                // used because some may be refused.
                using var other = await new Installation(Server.Url).Enter();
                await other.Send("POST", $"/api/imports/{other.Id}/login", new { email = $"neighbour{neighbour}@example.org" });
            }
            longest = Math.Max(longest, Mails(Anna));
            // The owner's device asks in vain for another code, but there is one in the mailbox.
            App.Player.Email = Anna;
            // After all that, the owner must still get in with the newest code in the mailbox.
            Assert.Equal("WaitingVerification", Ask(() => manager.OnEmailLogin(Anna)));
            Assert.Equal("PreviousProgression", Ask(() => manager.ConfirmVerificationCode(LastCode(Anna))));
            // A little more than a day, so that a full day has surely passed before the next one
            // begins.
            Clock.Time += TimeSpan.FromDays(1.01);
        }
        // The chance of a hit within a year. With 15 strangers at 7 guesses it is 105 * 365 /
        // 10^8, about 0.0004.
        Assert.InRange(guesses / (double)Days * DaysOfYear / Codes, 0, 0.001);
        Assert.InRange(longest, 1, 10);
    }

    /// <summary>That count now.</summary>
    int Mails(string address) => Ask(Data, command =>
    {
        command.CommandText = "select count(*) from mails where email = $address";
        command.Parameters.AddWithValue("$address", address);
        return Convert.ToInt32(command.ExecuteScalar());
    });

    [Fact]
    public void A_purchase_that_is_paid_back_costs_no_level()
    {
        (App.Player.level, App.Player.TotalPurchase) = (40, 20);
        Sync();
        // The desk's figure is in hundredths: 500 becomes 5 and replaces the 20 instead of adding
        // to it.
        Help(desk => desk.Award(App.Player.support, "total_purchase", "500"));
        Sync();
        // The level rises after the correction has arrived, and must survive the syncs that
        // follow.
        App.Player.level++;
        Sync();
        Sync();
        Assert.Equal((41, 5), (App.Player.level, App.Player.TotalPurchase));
        AssertAgreement(Data);
    }

    public override void Dispose()
    {
        // The weather hands calls on to the server, so it stops before the base class cleans up.
        weather.DisposeAsync().AsTask().Wait();
        base.Dispose();
    }
}
