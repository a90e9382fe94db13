/*
 * Covers the way from question files to the question a player is asked. The bank parses files and
 * offers categories, while its persistence object remembers what was seen, omitted, finished and
 * ranked, and so decides what the bank offers next. Each test starts from a lobby at level 1 and
 * changes that shared state directly. The later tests build new persistence objects from the
 * stored preferences, and feed server values into the economy.
 */
using Quizmoor;

namespace Game.Tests;

/// <summary>Which questions players get, and in which order.</summary>
public sealed class QuestionBankTests : BoardWorld
{
    public QuestionBankTests() => OpenLobby(GameNames.Quizmoor, playerLevel: 1);

    static QuizmoorDataParser Bank => QuizmoorDataParser.Instance;
    static QuizmoorPlayerPersistenceManager Kept => Bank.playerPersistence;

    [Fact]
    public void A_file_gives_its_questions_and_skips_what_is_none()
    {
        // Four lines, of which two are questions. The first has difficulty 7, which is brought
        // down to 3, and no fact, so its factoid is null. The last has the unreadable difficulty
        // x, which becomes 0. The lines without the needed columns are dropped, and both kinds of
        // line end are accepted.
        var data = QuizmoorSubCategoryData.Parse("Food", "1\tFood\t7\tWhat?\ta\tb\tc\tright\r\n\r\nx\r\n2\tFood\tx\tWho?\ta\tb\tc\tright\tA fact.\nno question");

        Assert.Equal((2, 3, null, 0, "A fact."), (data.Count, data.questionData[3][0].difficulty, data.questionData[3][0].factoid, data.questionData[0][0].difficulty, data.questionData[0][0].factoid));
    }

    [Fact]
    public void New_players_choose_among_what_is_open_to_them()
    {
        Assert.Equal(["Animals", "Animated Movies", "Baseball", "Basketball", "Fairy Tales", "Food"], Bank.getAvailableSubCategories().Values.SelectMany(names => names).Order());
        Assert.Equal(3, Bank.GetNewCategories(isReroll: false).Distinct().Count());
    }

    [Fact]
    public void Others_are_offered_for_gems_until_there_are_none()
    {
        var first = Bank.GetNewCategories(isReroll: false);
        // Six categories are open at this level. Omitting the first three leaves exactly the other
        // three for the reroll, so the two offers can't overlap.
        Kept.Omit(first, level: 1);
        var second = Bank.GetNewCategories(isReroll: true);
        Assert.Empty(first.Intersect(second));
        Kept.Omit(second, level: 1);
        // All six are omitted by now, and still three come: omitted categories return rather than
        // leave the offer short.
        Assert.Equal(3, Bank.GetNewCategories(isReroll: true).Count);
    }

    [Fact]
    public void No_question_comes_twice_before_all_were_asked()
    {
        var data = Bank.LoadSubCategoryData("Food")!;
        // The difficulty asked for goes 0, 1, 2 in turn for as many calls as there are questions,
        // however they are spread over the difficulties. When one runs out, another has to step
        // in, or a question would repeat.
        var asked = Enumerable.Range(0, data.Count).Select(number => Kept.GetQuestion(data, number % 3).questionID).ToList();

        Assert.Equal(data.Count, asked.Distinct().Count());
        Assert.DoesNotContain("Food", Bank.getAvailableSubCategories()[QuizmoorCategoryID.General]);
        // A finished category is no longer offered but can still be asked, and its new round
        // begins with the question that began the first.
        Assert.Equal(asked[0], Kept.GetQuestion(data, 0).questionID);
    }

    [Fact]
    public void A_thousand_quizzes_repeat_nothing_before_all_was_asked()
    {
        var (asked, random) = (new Dictionary<string, HashSet<string>>(), new Random(1));
        // The loop counts with the player's own level, so the categories on offer and the quiz
        // length follow it as they would in play.
        for (App.Player.level = 1; App.Player.level <= 1000; App.Player.level++)
        {
            var data = Bank.LoadSubCategoryData(Bank.GetNewCategories(isReroll: false)[random.Next(3)])!;
            var known = asked.TryGetValue(data.subCategory, out var before) ? before : asked[data.subCategory] = [];
            var length = QuizmoorEcon.GetQuizLength();
            for (var number = 0; number < length; number++)
            {
                // Once all questions of the category were asked, the next one may repeat. The set
                // is emptied before the question is fetched, so that one already belongs to the
                // new round.
                if (known.Count == data.Count)
                    known.Clear();
                var question = Kept.GetQuestion(data, QuizmoorEcon.DifficultyOf(number, length));
                Assert.True(known.Add(question.questionID), $"{question.question} comes again");
                // Three wrong answers and the right one must differ even when case is ignored, or
                // two keys would read the same.
                Assert.Equal(4, question.incorrectAnswers.Append(question.answer).Distinct(StringComparer.OrdinalIgnoreCase).Count());
            }
        }
    }

    [Fact]
    public void What_rests_comes_back_with_its_rank_when_little_else_is_left()
    {
        Kept.GetSubCatProgress("Food")!.rank = 4;
        // Four of the six open categories are finished, which leaves two for an offer of three.
        // Finished ones must come back, and Food keeps the rank it had.
        foreach (var name in new[] { "Animals", "Food", "Baseball", "Basketball" })
            Kept.GetSubCatProgress(name)!.isFinished = true;

        Assert.Equal(3, Bank.GetNewCategories(isReroll: false).Count);
        Assert.Contains("Food", Bank.getAvailableSubCategories()[QuizmoorCategoryID.General]);
        Assert.Equal(4, Kept.GetSubCatProgress("Food")!.rank);
    }

    [Fact]
    public void Progress_is_there_after_a_restart_and_damage_costs_only_what_it_hits()
    {
        Kept.GetSubCatProgress("Food")!.incorrectQuestions = 2;
        Kept.GetSubCatProgress("Food")!.seenQuestions[0] = 5;
        Kept.Offer(["Food", "Animals", "Baseball"]);
        // A second manager reads what the first one stored. It knows only two categories, yet the
        // offer of three, Baseball included, comes back whole.
        var again = new QuizmoorPlayerPersistenceManager(["Food", "Animals"]);
        Assert.Equal((2, 5, 3), (again.GetSubCatProgress("Food")!.incorrectQuestions, again.GetSubCatProgress("Food")!.seenQuestions[0], again.availableCategories.Count));

        // Food's progress is JSON inside a JSON string. The good entry 4 survives beside the bad
        // key x, the unreadable rank becomes 0, and the broken reroll level and free life fall
        // back to -1 and available.
        SecretPreferences.SetString("quizmoorCatProgress", """{"Food": "{\"progress\": {\"0\": 4, \"x\": 1}, \"rank\": \"?\"}", "llrr": "x", "lflu": "never", "coc": 3}""");
        again = new(["Food", "Animals"]);
        Assert.Equal((4, 0, -1, true), (again.GetSubCatProgress("Food")!.seenQuestions[0], again.GetSubCatProgress("Food")!.rank, again.lastRerollLevel, again.freeLifeAvailable));
    }

    [Fact]
    public void The_server_changes_rewards_odds_and_waits()
    {
        var econ = QuizmoorEcon.Current;
        App.Storage.getKnobs().getWordGameplayKnobs()!.getData()["elrt"] = 30;
        App.Storage.getKnobs().getWordGameplayKnobs()!.getData()["qotd"] = Engine.Json.Read("""{"rew": {"c": 10, "g": 5}, "b_rew": {"g": 7}}""");
        App.Storage.getKnobs().getWordGameplayKnobs()!.getData()["tcw"] = Engine.Json.Read("""{"s": 0, "e": "x"}""");
        // The economy object was fetched before the knobs changed, so it has to take the new
        // values in place. A reward that names both c and g comes out as coins, here 10; with g
        // alone it is gems, here 7.
        econ.ReadFromKnobs();

        Assert.Equal((30, new QuizmoorReward(Currency.Coins, 10), new QuizmoorReward(Currency.Gems, 7)), (econ.extraLifeCoolDown, econ.qotdReward, econ.qotdBonusReward));
        Assert.Equal([40, 40, 0], econ.primaryCategoryOdds);
    }
}
