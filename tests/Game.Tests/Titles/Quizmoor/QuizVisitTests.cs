/*
 * Runs Quizmoor from the program's start with scripted taps and looks for moments in which money,
 * stars or the entry could get lost, doubled or spent wrongly. The kill test steps a script frame
 * by frame, compares the Books of neighbouring frames, and kills the app at a random frame. Other
 * tests check that neither popups nor stray taps disturb a question, and what happens to the paid
 * entry when a quiz is left.
 */
using Engine;
using Quizmoor;

namespace Game.Tests;

/// <summary>Quiz after quiz from the program's start on, with a stroke of lightning now and then.</summary>
public sealed class QuizVisitTests() : VisitWorld(GameNames.Quizmoor)
{
    /// <summary>Frames between the tap on Play and the next quiz.</summary>
    const int LongestLife = 2400;

    /// <summary>
    /// Set by the environment variable KILLS, otherwise 12. The number is also the seed of the kill
    /// test, so another count gives other moments too. Text that is no number makes the class fail
    /// to load.
    /// </summary>
    static readonly int kills = int.Parse(Environment.GetEnvironmentVariable("KILLS") ?? "12");

    /// <summary>
    /// One quiz from the choice of category to the end of the reward. The kill test looks for the
    /// entry "until OpenTrunk" by its exact text to start in the middle, so the two must change
    /// together.
    /// </summary>
    static readonly string[] steps =
    [
        "until Category1", "wait 0.5", "tap Category1", "until StartQuiz", "wait 0.5", "solve", "until Continue", "wait 0.5", "tap Continue", "until OpenTrunk", "wait 0.5", "tap OpenTrunk", "until Card2", "wait 1", "tap Card2",
        "wait 3", "until Continue", "tap Continue", "wait 1",
    ];

    /// <summary>All that a quiz can change.</summary>
    sealed record Books(int Level, decimal Coins, int Stars, int? Waiting, bool HasEntered, int Ranks, int RankCoins)
    {
        static QuizmoorPlayerPersistenceManager Kept => QuizmoorDataParser.Instance.playerPersistence;

        public static Books Now()
        {
            // A category without progress counts as rank 0. RankCoins adds up what the ranks
            // reached so far have paid: a category at rank 2 brings the first two rewards of the
            // list.
            var ranks = SubCategory.All.Select(one => Kept.GetSubCatProgress(one.Name)?.rank ?? 0).ToList();
            return new(App.Player.level, Currency.Coins.Balance, (int)Currency.Golden.Count, Kept.Unpaid?.Points, Kept.HasEntered, ranks.Sum(), ranks.Sum(rank => QuizmoorEcon.Ranks.Take(rank).Sum(step => step.Reward)));
        }

        /// <summary>What changed in one frame belongs together.</summary>
        public void Check(Books before)
        {
            // Coins for a new rank may come in the same frame as others, so they are taken out
            // first and the rest must fit one of the cases below.
            var coins = Coins - before.Coins - (RankCoins - before.RankCoins);
            if (HasEntered && !before.HasEntered)
                Assert.Equal(-100, coins);
            else if (before.Waiting is { } points && Waiting == null)
            {
                // The card multiplies 50 coins by 2 to 7, so 100 to 350 are allowed. The stars
                // must use the same factor: 60 waiting points and 150 coins make 60 * 150 / 50 =
                // 180 stars.
                Assert.Contains(coins, Enumerable.Range(2, 6).Select(card => 50m * card));
                Assert.Equal(points * coins / 50, Stars - before.Stars);
            }
            else
                Assert.Equal((0, before.Stars), (coins, Stars));
            // A level may rise only while a result is waiting for its card, or a kill right then
            // would lose the reward.
            if (Level > before.Level)
                Assert.NotNull(Waiting);
        }
    }

    /// <summary>Due whenever the player comes back.</summary>
    sealed class News : Feature
    {
        public override IEnumerable<StartPopup> StartPopups => [new(StartStep.DailyBonus, StartKind.Due, _ => Popups.Open(new QuizmoorHowToPlay()))];
    }

    [Fact]
    public void Nothing_opens_over_a_question()
    {
        Play("until Play", "wait 1");
        PlayLevel();
        Play("until Category1", "wait 2", "tap Category1", "until StartQuiz", "wait 0.5", "tap StartQuiz", "wait 8");
        // The feature is created only when the question is already on the stage, and the popups
        // are asked for as if the player had come back to the app.
        Features.Create([new News()]);
        WindowManager.Instance!.ShowAvailablePopups(fromMinimize: true, "");
        Play("wait 3");
        Assert.False(Popups.AreShown);
        // The due popup was held back, not dropped: it opens once the question is answered.
        Play($"tap {QuizmoorGameplayUI.instance!.NameOf(isRight: true)}", "wait 2");
        Assert.True(Popups.IsOpen<QuizmoorHowToPlay>());
    }

    [Fact]
    public void A_finger_that_drums_on_answers_no_question_that_nobody_has_read()
    {
        Play("until Play", "wait 1");
        PlayLevel();
        Play("until Category1", "wait 2", "tap Category1", "until StartQuiz", "wait 0.5");
        // Where the third answer will stand.
        var place = Elements.FindVisible("StartQuiz")!.ScreenPosition;
        string[] drum = [$"touch {place.X:0},{place.Y:0}", "wait 0.05"];
        // 150 touches with pauses of 0.05 seconds take at least 7.5 seconds, so the drumming goes
        // on over the start of the question. None of the touches may count as an answer.
        Play([.. Enumerable.Repeat(drum, 150).SelectMany(steps => steps)]);
        var quiz = QuizmoorGameController.instance!.currentGame!;
        Assert.Equal((true, 0), (quiz.currentGameplayState.IsTiming, quiz.previousQuestions.Count));
        // After 0.4 seconds without a touch the same place answers at the first tap, so the keys
        // are blocked only while the drumming lasts.
        Play(["wait 0.4", .. drum]);
        Assert.Single(quiz.previousQuestions);
    }

    [Fact]
    public void Only_a_wrong_answer_or_going_home_costs_the_entry()
    {
        Play("until Play", "wait 1");
        // Each case begins a quiz, ends it in its own way and says whether the entry is still
        // held: after a kill it is, after going home or a wrong answer it isn't. The kill comes
        // first, so the next quiz begins with the entry kept.
        foreach (var (end, hasEntered) in new (Action, bool)[]
        {
            (() =>
            {
                KillAndStart();
                Play("until Play");
            }, true),
            (() => Play("tap Menu", "wait 1", "tap Home", "until Play"), false),
            (() => Play($"tap {QuizmoorGameplayUI.instance!.NameOf(isRight: false)}"), false),
        })
        {
            Play("until Play", "wait 1", "tap Play", "until Category1", "wait 2", "tap Category1", "until StartQuiz", "wait 0.5", "tap StartQuiz", "wait 8");
            end();
            Assert.Equal(hasEntered, QuizmoorDataParser.Instance.playerPersistence.HasEntered);
        }
    }

    [Fact]
    public void Nothing_is_lost_or_doubled_when_the_game_is_killed()
    {
        var random = new Random(kills);
        var paid = 0;
        Play("until Play", "wait 1");
        for (var kill = 0; kill < kills; kill++)
        {
            // Each round starts from level 2 and 1000 coins, enough for the entry of 100, and
            // saves them before the first frame is compared.
            App.Player.level = 2;
            Currency.Coins.Set(1000);
            App.Player.SaveState();
            CloseAll();
            var books = Books.Now();
            // A result left over from the last kill opens its popup first, so the way then starts
            // at the trunk instead of the choice of category.
            string[] way = QuizmoorDataParser.Instance.playerPersistence.Unpaid == null ? ["tap Play", .. steps] : ["tap Play", .. steps.SkipWhile(step => step != "until OpenTrunk")];
            var script = new Script(new ScriptLines(way), TextWriter.Null);
            // The app lives for up to 2399 frames, close to 40 seconds at 60 a second, or until
            // the script is over. Stepping script and game by hand allows a check after every
            // single frame.
            for (var left = random.Next(LongestLife); left > 0 && !script.IsOver; left--)
            {
                script.Frame(1 / 60.0);
                Frame();
                var now = Books.Now();
                now.Check(books);
                if (now.Waiting == null && books.Waiting != null)
                    paid++;
                books = now;
            }
            KillAndStart();
            Play("until Play");
            // The books of the last frame must be found again after the restart: nothing that was
            // booked may be missing, and nothing may be added.
            Assert.Equal(books, Books.Now());
        }
        // If no round ever reached the payment of a card, the test would have shown nothing about
        // it.
        Assert.NotEqual(0, paid);
    }
}
