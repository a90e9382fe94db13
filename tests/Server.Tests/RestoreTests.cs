/*
 * Plays through the move of progress from one device to another, against a real server. The
 * title's own player acts through the manager, whose events write their outcome into one shared
 * text, while a bare requester plays the device that gets lost. Most tests first put progress
 * under an address with that requester, then sign in with the same address here and take or
 * decline what is offered. Codes are read from the mail that the server wrote, so one must be
 * asked for before it can be confirmed.
 */
using System.Collections;
using varnholt.net;

namespace Server.Tests;

/// <summary>Progress moves to another device by a mailed code, and by nothing else.</summary>
public sealed class RestoreTests : ServerWorld
{
    const string Anna = "anna@example.org";

    readonly RestoreProgressManager manager = new();
    /// <summary>
    /// A secret of its own makes the server see another device than the one of App.Player. It has
    /// no record until a test posts to /api/users.
    /// </summary>
    readonly JsonApiRequester lost = new("") { Secret = new string('a', 64) };
    /// <summary>
    /// Empty means that no answer has come yet; both events of the manager overwrite it.
    /// </summary>
    string told = "";

    public RestoreTests()
    {
        Features.Create([manager]);
        manager.OnImportResponded += response => told = response.ToString();
        manager.OnServerError += isConnection => told = isConnection ? "no connection" : "refused";
        lost.ServerURL = Server.Url;
    }

    string Ask(Action request)
    {
        // Cleared before the request, since otherwise the outcome of the last one would end the
        // wait at once.
        told = "";
        request();
        Until(() => told.Length > 0);
        return told;
    }

    string SignIn(string address)
    {
        // ConfirmVerificationCode gets only the code. The address that goes with it is the
        // player's, so it must be set here.
        App.Player.Email = address;
        Assert.Equal("WaitingVerification", Ask(() => manager.OnEmailLogin(address)));
        return Ask(() => manager.ConfirmVerificationCode(LastCode()));
    }

    /// <summary>The device that will be lost: at level 60, signed in.</summary>
    string PlayOnTheLostDevice()
    {
        var id = LooseValue.TextOf(((IDictionary)Answer(taken => lost.DoPost("/api/users", null, taken))!["user"]!)["id"]);
        Answer(taken => lost.DoPut("/api/users/" + id, new Hashtable { ["user"] = new Hashtable { ["level"] = "60", ["credits"] = "1234", ["stars"] = "77", ["total_purchase"] = "0" } }, taken));
        Answer(taken => lost.DoPost($"/api/imports/{id}/login", new Hashtable { ["email"] = Anna }, taken));
        var answer = Answer(taken => lost.DoPut($"/api/imports/{id}/verification", new Hashtable { ["email"] = Anna, ["code"] = LastCode() }, taken));
        // Nobody has signed in with this address in the fresh data, so it now belongs to this
        // record. A later sign-in with it from elsewhere finds level 60.
        Assert.Equal("new_user", answer!["status"]);
        return id;
    }

    [Fact]
    public void A_lost_devices_progress_is_offered_and_taken()
    {
        var id = PlayOnTheLostDevice();
        Assert.Equal("PreviousProgression", SignIn(Anna));
        // What was granted to the player of this device comes along.
        Help(desk => desk.Notice(App.Player.support, "Hello"));
        // The offer names two things differently: credits arrive as coins, stars as
        // goldenCurrency.
        Assert.Equal((60, 1234, 77), (manager.previousProgression!.level, manager.previousProgression.coins, manager.previousProgression.goldenCurrency));
        Assert.True(RestoreProgressManager.HasPreviousProgression);

        Assert.Equal("ImportSuccess", Ask(() => manager.ConfirmImport(true)));
        // Taking the offer replaces the id too: this device goes on as the record of the lost one,
        // and nothing is left on offer.
        Assert.Equal((60, 1234, id, true, false), (App.Player.level, Currency.Coins.Balance, App.Player.id, manager.IsLoggedIn, RestoreProgressManager.HasPreviousProgression));
        Sync();
        AssertAgreement(Data);
        Assert.Equal("Hello", Assert.Single(ServerHandler.Instance!.ParsedMessages).Message);

        // Whoever finds the lost device doesn't play on as this player.
        var answer = Answer(taken => lost.DoPut("/api/users/" + id, new Hashtable { ["user"] = new Hashtable { ["level"] = "99" } }, taken));
        Assert.Equal(true, answer!["unknown_user"]);
    }

    [Fact]
    public void Progress_on_offer_can_be_declined_for_that_of_the_device()
    {
        PlayOnTheLostDevice();
        SignIn(Anna);
        // Declining still signs in, but at the level 1 of this device. It uses the offer up, so
        // taking it afterwards is refused.
        Assert.Equal("LoginComplete", Ask(() => manager.ConfirmImport(false)));
        Assert.Equal((1, true, false), (App.Player.level, manager.IsLoggedIn, RestoreProgressManager.HasPreviousProgression));
        Assert.Equal("refused", Ask(() => manager.ConfirmImport(true)));
    }

    [Fact]
    public void A_code_is_worth_three_tries_and_only_with_its_address()
    {
        App.Player.Email = Anna;
        Ask(() => manager.OnEmailLogin(Anna));
        var code = LastCode();
        App.Player.Email = "eve@example.org";
        // The right code with a wrong address costs a try as well. With the two wrong codes below
        // that makes three, so the fourth try fails although code and address are right.
        Assert.Equal("refused", Ask(() => manager.ConfirmVerificationCode(code)));
        App.Player.Email = Anna;
        // The guess depends on the code, so that it can't be right by chance.
        for (var i = 0; i < 2; i++)
            Assert.Equal("refused", Ask(() => manager.ConfirmVerificationCode(code == "12345678" ? "87654321" : "12345678")));
        Assert.Equal("refused", Ask(() => manager.ConfirmVerificationCode(code)));
        Assert.False(manager.IsLoggedIn);
    }

    [Fact]
    public void A_code_holds_for_a_quarter_of_an_hour_and_for_who_asked()
    {
        App.Player.Email = Anna;
        Ask(() => manager.OnEmailLogin(Anna));
        var code = LastCode();
        var thief = LooseValue.TextOf(((IDictionary)Answer(taken => lost.DoPost("/api/users", null, taken))!["user"]!)["id"]);
        var stolen = new Hashtable { ["email"] = Anna, ["code"] = code };
        // First the other device tries the code on its own record, then on the record of the
        // player who asked for it. Neither may work.
        Assert.False(Answer(taken => lost.DoPut($"/api/imports/{thief}/verification", stolen, taken))!["success"] is true);
        Assert.False(Answer(taken => lost.DoPut($"/api/imports/{App.Player.id}/verification", stolen, taken))!["success"] is true);
        // What the table keeps must differ from what was mailed.
        Assert.NotEqual(code, Ask(Data, command =>
        {
            command.CommandText = "select code from codes";
            return (string)command.ExecuteScalar()!;
        }));

        // The two attempts from the other device haven't spoiled the code for its owner.
        Assert.Equal("LoginComplete", Ask(() => manager.ConfirmVerificationCode(code)));
        Ask(() => manager.OnEmailLogin(Anna));
        // One minute more than the fifteen for which a code holds. Only the server's clock moves,
        // so the test needn't wait.
        Clock.Time += TimeSpan.FromMinutes(16);
        Assert.Equal("refused", Ask(() => manager.ConfirmVerificationCode(LastCode())));
    }

    [Fact]
    public void Signing_out_leaves_the_account_its_progress_and_the_device_its_own()
    {
        // Synced before signing in, so that the account has a level by which it can be recognized
        // at the end.
        App.Player.level = 30;
        Sync();
        var account = App.Player.id;
        Assert.Equal("LoginComplete", SignIn(Anna));
        Assert.Equal("LogoutComplete", Ask(manager.LogoutRequest));
        Assert.False(manager.IsLoggedIn);

        Sync();
        Sync();
        // After signing out the device plays under another id. The account keeps level 30, which
        // the next sign-in offers again.
        Assert.NotEqual(account, App.Player.id);
        AssertAgreement(Data);
        Assert.Equal("PreviousProgression", SignIn(Anna));
        Assert.Equal(30, manager.previousProgression!.level);
    }

    [Fact]
    public void The_help_desk_moves_a_player_whose_mail_is_lost_too()
    {
        var id = PlayOnTheLostDevice();
        // Posting again with the same secret gives the same player, not a second one, as the last
        // assertion shows by comparing id and support code.
        var support = LooseValue.TextOf(((IDictionary)Answer(taken => lost.DoPost("/api/users", null, taken))!["user"]!)["support"]);
        // The link is the first word of the desk's answer.
        var link = Help(desk => desk.Link(support)).Split(' ')[0];

        ServerHandler.Instance!.importProgress(support, "22-22-22-22-22-22");
        // A call is an object in the scene, named by its path, until it is done. Waiting for it to
        // go makes sure that the wrong link was answered before the level is checked.
        Until(() => !Scenes.AllObjects().Any(call => call.Name == "/api/imports"));
        Assert.Equal(1, App.Player.level);
        ServerHandler.Instance.importProgress(support, link);
        Until(() => App.Player.level == 60);
        Assert.Equal((id, support), (App.Player.id, App.Player.support));
    }
}
