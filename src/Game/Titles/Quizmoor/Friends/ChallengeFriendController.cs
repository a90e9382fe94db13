/*
 * Turns a won quiz into a challenge link and settles the results on both sides. OnLevelCompleted
 * makes the packet and asks the server for an id, from which the link is built; ShareChallenge
 * sends it. On the friend's side Follow reads the link and starts a ChallengeMode, which ends in
 * Conclude. On the challenger's side each visit to the lobby fetches results for TakeResult. Both
 * ways go through Settle, which pays once for a challenge, and Show, which tells the player.
 */
using System.Collections;
using Game;

namespace Quizmoor;

/// <summary>Some won quizzes can be sent to a friend, who has to answer the same questions faster. Both are told who has won, and the winner is paid.</summary>
public sealed class ChallengeFriendController : Feature
{
    const string ApiUrl = "/api/challenges", SettledKey = "f_c_results", Source = "Friend Challenge", LinkKey = "challenge_friend";
    const int SettledKept = 50;
    /// <summary>
    /// The score of a quiz that took one second.
    /// </summary>
    const float BestScore = 100;

    public static ChallengeFriendController Instance => Features.Get<ChallengeFriendController>()!;

    /// <summary>The one that can be sent now.</summary>
    public ChallengeFriendPacket? ChallengeToShare { get; private set; }

    /// <summary>Null until the server has taken it.</summary>
    string? link;

    /// <summary>By which the server knows it when it comes again.</summary>
    string delivery = "";

    /// <summary>What friends have made of the player's own challenges, as far as it was told. The server lists it until it knows that.</summary>
    readonly HashSet<string> told = [];

    static GameEcon Econ => App.getGameEcon;

    /// <summary>
    /// A negative unlock level switches the whole feature off.
    /// </summary>
    public override bool IsOn => Econ.caf_unlockLevel >= 0;

    /// <summary>Only the first result counts, however often it is told or a friend's quiz is played. False when it brings nothing.</summary>
    static bool Settle(string challenge, bool isWon)
    {
        // Nothing stored yet reads as an empty list.
        var settled = LooseValue.TextsOf(Json.Read(SecretPreferences.GetString(SettledKey))) ?? [];
        if (settled.Contains(challenge))
            return false;
        // Written before the coins are paid, and for lost challenges too, so a later result for
        // the same one pays nothing. Only the latest 50 are remembered, the oldest falling out
        // first.
        SecretPreferences.SetString(SettledKey, Json.Write(settled.Append(challenge).TakeLast(SettledKept).ToList()));
        if (isWon)
            Currency.Coins.Pay(Econ.caf_reward_coins, Source);
        return isWon;
    }

    public override void OnLevelCompleted(PlayedLevel level)
    {
        (ChallengeToShare, link) = (null, null);
        // Counted from the unlock level: with unlock level 10 and a frequency of 5, challenges
        // come at levels 10, 15, 20. A frequency of 0 is taken as 1.
        var since = App.Meta.PlayerLevel - Econ.caf_unlockLevel;
        if (level is not QuizmoorQuizProgress quiz || !PlayMode.IsNormal || since < 0 || since % Math.Max(1, Econ.caf_frequencyShown) != 0)
            return;
        // Only questions that were answered rightly go in, so one that was missed isn't put to the
        // friend.
        var packet = new ChallengeFriendPacket(quiz.quizCategory, quiz.quizCategory, quiz.TimeTaken, [.. quiz.previousQuestions.Where(one => one.answeredCorrectly).Select(one => one.question.questionID)], App.Player.support);
        (ChallengeToShare, delivery) = (packet, Guid.NewGuid().ToString("N"));
        // Asked for at once, so the link may already be there when the player wants to share. If
        // this fails, ShareChallenge asks again with the same delivery.
        AskForLink(packet, () => { });
    }

    void AskForLink(ChallengeFriendPacket packet, Action then) => App.ApiRequester?.DoPost(ApiUrl, new Dictionary<string, object>
    {
        ["level_data"] = packet.Write(), ["user_id"] = App.Player.id, ["score"] = Score(packet.timespan), ["delivery"] = delivery,
    }, (_, answer) =>
    {
        // Another level may have been completed meanwhile. Its link must not be mixed up with this
        // packet's, so a late answer is dropped.
        if (ChallengeToShare != packet)
            return;
        // A missing answer or id gives an empty text and leaves the link null. The callback still
        // runs, and Share then shows the message about the connection.
        if ($"{answer?["unique_id"]}" is { Length: > 0 } id)
            link = LinkTo(id, packet);
        then();
    });

    /// <summary>The faster, the higher; 0 for a lost quiz.</summary>
    static float Score(TimeSpan time) => BestScore / MathF.Max(0.1f, (float)time.TotalSeconds);
    /// <summary>
    /// The inverse of Score: 20 seconds score 5, and 5 gives 20 seconds again. Times under 0.1
    /// seconds all score 1000, so they come back as 0.1.
    /// </summary>
    static TimeSpan? TimeOf(float score) => score > 0 ? TimeSpan.FromSeconds(BestScore / score) : null;

    static string LinkTo(string id, ChallengeFriendPacket packet)
    {
        // The packet goes in as text inside the outer JSON, and Follow reads it back as a string
        // under the same keys.
        var asked = Json.Write(new Dictionary<string, object> { [LinkKey] = new Dictionary<string, object> { ["unique_id"] = id, ["challenge"] = packet.Write() } });
        var page = string.Format(App.Meta.GetUrlSharePrefix(), App.Configuration.gameConfig.recommenderUrl);
        return $"{PublicPage.Address(page, "/challenge")}?g={DeeplinkAction.Base64ForUrlEncode(asked)}";
    }

    public void ShareChallenge()
    {
        if (ChallengeToShare is not { } packet)
            return;
        if (link == null)
            AskForLink(packet, () => Share(packet));
        else
            Share(packet);
    }

    void Share(ChallengeFriendPacket packet)
    {
        if (link == null)
        {
            Popups.Open(Message.InternetRequired());
            return;
        }
        var text = string.Format(Localization.Localize("challenge_text", "I beat this {0} quiz in {1} seconds. Can you beat my time?"), packet.subcategory, $"{packet.timespan.TotalSeconds:0.0}");
        SharePlugin.Share(text, link, Localization.Localize("challenge_subject", "Can You Beat My Time?"), text, "");
    }

    public override string? Follow(DeeplinkPayload asked)
    {
        // Null leaves the link to others; once it carries a challenge it is claimed here, even if
        // it turns out unreadable.
        if (!asked.HasChallengeFriendCode)
            return null;
        var code = new JsonDictionary(Json.Read(asked.ChallengeFriendCode) as IDictionary).getJsonDictionary(LinkKey) ?? new();
        // The id becomes part of the request path in Tell, so only plain letters and digits are
        // let through.
        if (ChallengeFriendPacket.Read(code.getString("challenge", "")) is { } packet && code.getString("unique_id", "") is var id && id.All(char.IsAsciiLetterOrDigit))
            GoOnInLobby(() =>
            {
                // The mode has to be in place before the game scene loads, as that scene plays it.
                PlayMode.Begin(new ChallengeMode(id, packet));
                App.Meta.LoadScene(SceneType.Game, immediate: false);
            });
        else
            Log.Warning("This challenge can't be read");
        return LinkKey;
    }

    /// <param name="time">None for a lost quiz.</param>
    public void Conclude(ChallengeMode challenge, TimeSpan? time)
    {
        Tell(challenge.Id, new() { ["unique_id"] = challenge.Id, ["score"] = time is { } taken ? Score(taken) : 0 });
        // A comparison with null is false, so a lost quiz is never a win; neither is an equal
        // time.
        var isWon = time < challenge.Packet.timespan;
        // The prefix keeps challenges from friends apart from the player's own, which are settled
        // in the same list under the bare id.
        Show(Settle($"friend {challenge.Id}", isWon), isWon, challenge.Packet, (time, challenge.Packet.timespan), challenge.Packet.challengerSupportId, () => App.Meta.LoadScene(SceneType.Lobby, immediate: false));
    }

    /// <summary>Friends may have answered in the meantime.</summary>
    public override void OnSceneLoaded(SceneType scene)
    {
        if (scene == SceneType.Lobby)
            AskForResults();
    }

    public override void OnServerSync()
    {
        if (App.Meta.getActiveSceneType() == SceneType.Lobby)
            AskForResults();
    }

    void AskForResults() => App.ApiRequester?.DoGet(ApiUrl, (_, answer) =>
    {
        foreach (var result in (answer?["unrewarded_challenges"] as IList ?? Array.Empty<object>()).OfType<IDictionary>())
            TakeResult(new(result));
    }, getParams: new Hashtable { ["user_id"] = App.Player.id });

    void TakeResult(JsonDictionary result)
    {
        var (id, isWon) = (result.getString("unique_id", ""), result.getBool("is_winner"));
        // The server may list a result again before Tell has reached it; the second time it is
        // passed over.
        if (!told.Add(id))
            return;
        if (ChallengeFriendPacket.Read(result.getString("level_data", "")) is { } packet)
            Show(Settle(id, isWon), isWon, packet, (packet.timespan, TimeOf(result.getFloat("friend_score", 0))), result.getString("challenged_support", ""), null);
        // Sent even if the packet couldn't be read and nothing was shown, so that the result
        // leaves the server's list.
        Tell(id, new() { ["rewarded"] = true });
    }

    /// <summary>The friend waits for it.</summary>
    static void Tell(string challenge, Hashtable values)
    {
        values["user_id"] = App.Player.id;
        PaidCalls.Instance?.Send($"{ApiUrl}/{challenge}", values, isPut: true);
    }

    /// <param name="times">The player's and the friend's; none where an answer was wrong.</param>
    static void Show(bool isPaid, bool isWon, ChallengeFriendPacket packet, (TimeSpan? Own, TimeSpan? Friend) times, string other, Action? closed)
    {
        var text = isWon ? Localization.Localize("challenge_won", "You Won the {0} Challenge Against your Friend") : Localization.Localize("challenge_lost", "You Lost the {0} Challenge Against your Friend");
        text = string.Format(text, packet.subcategory);
        // With one time missing the message names only the winner.
        if (times is ({ } own, { } friend))
            text += "\n" + string.Format(Localization.Localize("challenge_times", "You: {0} s, friend: {1} s"), $"{own.TotalSeconds:0.0}", $"{friend.TotalSeconds:0.0}");
        // A result that was settled before is still shown, but without a reward.
        Popups.Open(new Message { Text = text, Reward = isPaid ? (Econ.caf_reward_coins, Currency.Coins) : null, Closed = closed });
        App.Tracker.track("Challenge Friend End", new() { ["Friend Challenge Won"] = isWon, ["Award"] = Econ.caf_reward_coins, ["Challenger ID"] = other });
    }
}
