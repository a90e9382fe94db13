/*
 * Feeds finished boards and swipes to the word IQ manager and checks the score it arrives at
 * against the same sum worked out here. Each test calls Begin first, which opens a small board and
 * resets the manager as for a new player. Input gathers during a level and is turned into points
 * when the level completes; words enter the history only then. The score and the history live in
 * the player's record, so tests may restart the game midway and read them again.
 */
namespace Game.Tests;

/// <summary>The word IQ grows with each finished level by what was entered there, and outlives the program's end.</summary>
public sealed class WordIQTests : BoardWorld
{
    /// <summary>
    /// Looked up at each use instead of kept in a field, so that after Restart a test talks to the
    /// manager that is current then.
    /// </summary>
    static WordIQManager Manager => WordIQManager.Instance!;

    /// <summary>
    /// Reads through the manager but writes straight to the player's record, which lets a test
    /// plant a score the manager hasn't checked yet.
    /// </summary>
    static float IQ { get => WordIQManager.PlayerIQ; set => App.Player.Properties.PlayerIQ = value; }

    /// <summary>As for a player without any words.</summary>
    void Begin()
    {
        // The board has two answers and two extra words. The reset is saved last, so that the
        // record holds it before a test restarts the game.
        Open(Level("C|A|T", "ACT|CAT", "AT|TAC"), playerLevel: 8);
        Manager.OnNewPlayer();
        App.Player.SaveState();
    }

    [Fact]
    public void A_thousand_levels_add_up_to_the_hundredth()
    {
        Begin();
        var (econ, random, known) = (App.getGameEcon, new Random(7), new HashSet<string>());
        // Equal bounds take the chance out of the base points, so that each level's gain can be
        // computed exactly.
        econ.WIQ_BaseClearPoints_min = econ.WIQ_BaseClearPoints_max = 0.03f;
        var expected = (double)IQ;
        for (var number = 0; number < 1000; number++)
        {
            var answers = Enumerable.Range(0, random.Next(3, 19)).Select(_ => Word(random)).Distinct().ToList();
            var letters = random.Next(3, 8);
            var level = Level(string.Join('|', new string('A', letters).ToCharArray()), string.Join('|', answers));
            Manager.OnBoardLoaded(level);
            var (entries, run, longest) = (0, 0, 0);
            foreach (var answer in answers)
            {
                if (random.Next(4) == 0)
                {
                    // A wrong word counts as an entry and ends the run, which lowers both halves
                    // of the accuracy.
                    Manager.OnWrongWord("ZZZ");
                    (entries, run) = (entries + 1, 0);
                }
                Manager.OnWord(answer, isExtra: false, byHints: false);
                (entries, run) = (entries + 1, run + 1);
                longest = Math.Max(longest, run);
            }
            Manager.Describe(level, isComplete: true, []);
            Manager.OnLevelCompleted(level);

            // Each factor is a share of its maximum: 7 letters a word, 7 letters on the wheel, 18
            // answers. The product is capped at 0.87 and later divided by it, so it ends between 0
            // and 1.
            var complexity = Math.Min(0.87, answers.Average(word => word.Length) / 7 * letters / 7 * answers.Count / 18);
            var accuracy = ((double)answers.Count / entries + (double)longest / answers.Count) / 2;
            // known.Add is true only the first time a word comes, so repeats bring nothing. A new
            // word of three letters is worth 0.005 * 1.15 = 0.00575.
            expected += 0.03 + complexity / 0.87 * accuracy * 0.025 + answers.Where(known.Add).Sum(word => 0.005 * (1 + 0.05 * word.Length));
            Assert.Equal(expected, IQ, 0.005);
        }
        Assert.True(expected > 130);
        Assert.Equal(known.Count, Manager.History.Count);
    }

    static string Word(Random random) => new([.. Enumerable.Range(0, random.Next(3, 8)).Select(_ => "AEIRST"[random.Next(6)])]);

    [Fact]
    public void A_level_counts_its_longest_run_and_new_words_once_also_after_a_restart()
    {
        Begin();
        Swipe("CTA");
        Swipe("TAC");
        Swipe("ACT");
        Frame(2);
        Restart();
        Assert.Equal((3, 2), (Manager.Input.TotalInput, Manager.Input.HighestConsecutiveValidInput));
        // TAC was found before the restart but stays new until the level is completed, so its
        // points are still to come.
        Assert.True(Manager.IsNewWord("TAC"));
        var before = IQ;
        Swipe("CAT");
        Frame(240);
        Assert.Equal((9, 0), (App.Player.level, Manager.Input.TotalInput));
        var (gains, after) = (Manager.IQPointsGainedLastLevel!, IQ);
        Assert.Equal(3 * 0.005 * 1.15, gains.newWordsFoundPoints, 0.00001);
        Assert.InRange(gains.levelClearPoints, 0.02, 0.045);
        Assert.Equal(before + gains.Total, after, 0.0001);

        Restart();
        Assert.Equal(after, IQ);
        Assert.Equal(["TAC", "ACT", "CAT"], Manager.History.OfLength(3).TakeLast(3));
    }

    [Fact]
    public void The_points_follow_difficulty_and_accuracy()
    {
        Begin();
        var input = new LevelInput();
        foreach (var word in new[] { "LION", "TIGER", "RABBIT" })
            input.AddValid(word);
        Manager.History.Add(["ANT", "BEE", "CAT", "DOG", "EEL", "FOX", "GNU"]);
        input.AddInvalid();
        foreach (var word in new[] { "ANT", "BEE", "CAT", "DOG", "EEL", "FOX", "GNU" })
            input.AddValid(word);
        input.AddInvalid();
        // Ten of twelve entries are valid and the longest run is 7 of 10, so accuracy is (0.8333 +
        // 0.7) / 2 = 0.7667. Complexity is 4.5/7 * 6/7 * 8/18 = 0.2449, and 0.2449 / 0.87 * 0.7667
        // * 0.025 adds 0.0054 to a base of 0.02 to 0.04. The three words not in the history bring
        // 0.006 + 0.00625 + 0.0065.
        var gains = Manager.CalculateCompletedLevelPoints(input, ["AAAA", "AAAA", "AAAA", "AAAA", "AAAAA", "AAAAA", "AAAAA", "AAAAA"], 6);
        Assert.Equal(0.01875, gains.newWordsFoundPoints, 0.000001);
        Assert.InRange(gains.levelClearPoints, 0.0253952, 0.0453954);
        // Without any entry the accuracy part must come to zero, not to a division by zero, which
        // leaves the base alone.
        Assert.InRange(Manager.CalculateCompletedLevelPoints(new(), ["ACT"], 3).Total, 0.02, 0.04);
    }

    /// <summary>
    /// At level 1 the score goes back to 100. Later, a stored 0, 100 or NaN counts as missing and
    /// is rebuilt from the levels already passed, while a real score such as 130 stays and no
    /// history is made up for it.
    /// </summary>
    [Theory]
    [InlineData(1, 130, 100, false)]
    [InlineData(5, 0, 100.18272, true)]
    [InlineData(5, 130, 130, false)]
    [InlineData(100, 100, 104.814095, true)]
    [InlineData(1200, float.NaN, 172.516, true)]
    public void Who_has_come_some_way_gets_a_fair_score_and_the_words_behind(int level, float stored, double expected, bool isRebuilt)
    {
        Begin();
        (App.Player.level, IQ) = (level, stored);
        Manager.ManagePlayerData();
        Assert.Equal(expected, IQ, 0.001);
        Assert.Equal(isRebuilt, !Manager.History.IsEmpty);
        if (level == 5 && isRebuilt)
            Assert.Equal(LevelLibrary.Instance.GetLevels("en", "A")!.Take(4).SelectMany(known => GameLevel.WordsOf(known.answers)).Distinct().Order(),
                Enumerable.Range(1, 9).SelectMany(Manager.History.OfLength).Order());
    }

    /// <summary>
    /// Hundredths are cut, not rounded, so 99.999 doesn't show a hundred it hasn't reached. A
    /// negative score has milestone -1, below the first one, 0.
    /// </summary>
    [Theory]
    [InlineData(216.749f, "216.74", 6)]
    [InlineData(99.999f, "99.99", 0)]
    [InlineData(101f, "101.00", 1)]
    [InlineData(0.5f, "0.50", 0)]
    [InlineData(500f, "500.00", 9)]
    [InlineData(-1f, "-1.00", -1)]
    public void Points_are_cut_to_hundredths_and_reach_milestones(float points, string text, int milestone)
    {
        Begin();
        Assert.Equal((text, milestone), (WordIQManager.FormatPoints(points), WordIQManager.GetMilestone(points)));
    }
}
