/*
 * Builds a chapter by weighted chance. GenerateDynamicChapter hands out boards, picks a theme that
 * shifts the goal weights, fills each level with goals and special layouts, and lets
 * DifficultyCurve arrange the levels, with Redo as its way to draw one again. Unused boards and
 * earlier themes are loaded with the instance and change only in memory until Remember writes
 * them, so call that after generating. The counts in used are never reset, so an instance serves
 * for one chapter.
 */
using Game;
using static Tessim.GridLayout;

namespace Tessim;

/// <summary>
/// Makes a chapter by chance when those made by hand are played: boards, goals, and what lies on the boards. It may work on another thread; what it remembers from chapter to chapter
/// is read when it is made, and kept by <see cref="Remember"/>.
/// </summary>
sealed class ChapterGenerator(MorvaneGameEcon econ, MorvanePlayer player, Random? random = null)
{
    const string UnusedBoards = "hxr_avail_normlayid", PreviousThemes = "hxr_prev_tm", GoalsUsed = "hxr_ch_goli", MechanicsUsed = "hxr_ch_almi";
    const int DEFAULT_NORMAL_GRIDLAYOUT_ID = 1, RememberedThemes = 2, NoTheme = -1, LeastAttempts = 200, TriesOnBoard = 8;

    readonly Random random = random ?? Random.Shared;
    readonly GridLayoutDefinitions layouts = econ.gridLayoutDefinitions;
    readonly List<int> unusedBoards = Json.Read<List<int>>(Preferences.GetText(UnusedBoards)) ?? [], previousThemes = Json.Read<List<int>>(Preferences.GetText(PreviousThemes)) ?? [];

    /// <summary>How often each goal was drawn in this chapter.</summary>
    readonly Dictionary<int, int> used = [];

    public ChapterRef GenerateDynamicChapter(int chapterId, int firstLevel)
    {
        var levels = Enumerable.Range(0, econ.levelsPerChapter).Select(_ => new LevelRef { additionalMechanics = [] }).ToList();
        ChooseBoards(levels);
        var weights = ChooseTheme();
        foreach (var level in levels)
            Fill(level);
        levels = new DifficultyCurve(econ).Arrange(levels, Redo);
        // Ids follow the arranged order, so they can't be given earlier. With firstLevel 31 the
        // third level gets 33.
        foreach (var (index, level) in levels.Index())
            level.levelId = firstLevel + index;
        return new() { chapterId = chapterId, levels = levels };

        void Fill(LevelRef level)
        {
            level.goals = GenerateGoals(weights);
            foreach (var goal in level.goals)
                if (goal.goalType == Goal.GoalType.ClearJellies)
                    level.dotLayoutId = ChooseSpecialLayout(level, NodeType.Dot);
                else if (goal.goalType == Goal.GoalType.ClearStones)
                    level.stoneLayoutId = ChooseSpecialLayout(level, NodeType.Stone);
            // The chances are only counted here, up to the first that isn't positive: 1, 0.5, 0,
            // 0.2 give 2. The limit leaves a colour for each goal that needs one, so with two such
            // goals at most 4 of the 6 go.
            level.colorsToRemove = Math.Min(econ.colorRemovalChance.TakeWhile(chance => chance > 0).Count(),
                BlockColor.STANDARD_REGULAR_COLORS.Length - level.goals.Count(goal => Goal.IsGoalColorBased(goal.goalType)));
        }

        void Redo(LevelRef level, int attempt)
        {
            // Attempts 8, 16 and so on change the board as well. A level on the default board
            // keeps it, so the chapter keeps its number of those.
            if (attempt % TriesOnBoard == 0 && level.layoutId != DEFAULT_NORMAL_GRIDLAYOUT_ID)
                level.layoutId = GetRandomNormalGridLayoutId();
            // What it had drawn may be drawn again.
            foreach (var goal in level.goals!.Where(goal => goal.weight >= 0))
                used[goal.weight]--;
            (level.dotLayoutId, level.stoneLayoutId) = (0, 0);
            // Fill sets a layout only for goals that it draws, so the old ones had to be zeroed
            // before.
            Fill(level);
        }
    }

    public void Remember()
    {
        Preferences.SetText(UnusedBoards, Json.Write(unusedBoards));
        Preferences.SetText(PreviousThemes, Json.Write(previousThemes));
        Preferences.SetText(GoalsUsed, Json.Write(used));
        Preferences.SetText(MechanicsUsed, "{}");
    }

    void ChooseBoards(List<LevelRef> levels)
    {
        var order = Enumerable.Range(0, levels.Count).ToArray();
        random.Shuffle(order);
        // The levels are shuffled, so the default boards fall on levels anywhere in the chapter:
        // with 3 of them, turns 0 to 2 get one.
        foreach (var (turn, index) in order.Index())
            levels[index].layoutId = turn < econ.normalGridsPerChapter ? DEFAULT_NORMAL_GRIDLAYOUT_ID : GetRandomNormalGridLayoutId();
    }

    /// <summary>Each board comes once before one comes again, over all chapters.</summary>
    int GetRandomNormalGridLayoutId()
    {
        // The stored list may come from another set of layouts, so ids outside 2 to Length are
        // dropped; the default board, 1, is never drawn here.
        unusedBoards.RemoveAll(id => id <= DEFAULT_NORMAL_GRIDLAYOUT_ID || id > layouts.NormalLayouts.Length);
        // Needs at least two normal layouts, or there is nothing to refill the list with and the
        // draw throws.
        if (unusedBoards.Count == 0)
            unusedBoards.AddRange(Enumerable.Range(DEFAULT_NORMAL_GRIDLAYOUT_ID + 1, layouts.NormalLayouts.Length - 1));
        var drawn = unusedBoards[random.Next(unusedBoards.Count)];
        unusedBoards.Remove(drawn);
        return drawn;
    }

    /// <summary>One kind of goal may prevail in a chapter, but not in one of the next two.</summary>
    GoalWeight[] ChooseTheme()
    {
        var themes = new RandomSet(random: random);
        themes.add(NoTheme, econ.noThemeMechanicWeight);
        // The set holds indexes into goalWeights, but previousThemes holds goal types, which stay
        // valid if the weights are reordered.
        foreach (var (index, goal) in econ.goalWeights.Index())
            if (!previousThemes.Contains((int)goal.Type))
                themes.add(index, goal.ThemeWeight);
        var theme = themes.roll();
        previousThemes.Add(theme == NoTheme ? NoTheme : (int)econ.goalWeights[theme].Type);
        // A chapter without a theme takes up a place too: after 4 and 7 it leaves 7 and -1, so
        // type 4 may come again.
        previousThemes.RemoveRange(0, Math.Max(0, previousThemes.Count - RememberedThemes));
        // Works on copies, so the economy's own weights stay as they are. With NoTheme, -1, no
        // index matches and nothing is raised.
        return [.. econ.goalWeights.Select((goal, index) => index == theme ? goal with { Weight = goal.Weight * econ.themeMechanicWeightMultiplier } : goal)];
    }

    /// <summary>The first one is always about something on the board.</summary>
    List<GoalRef> GenerateGoals(GoalWeight[] weights)
    {
        var (goals, count) = (new List<GoalRef>(), player.computedGoalQuantity[random.Next(player.computedGoalQuantity.Count)]);
        while (goals.Count < count)
        {
            var open = new RandomSet(random: random);
            foreach (var (index, goal) in weights.Index())
                if (used.GetValueOrDefault(index) < goal.Max && goals.All(drawn => drawn.weight != index) && (goals.Count > 0 || Goal.IsGoalGridObjective(goal.Type)))
                    open.add(index, goal.Weight);
            // Once the maxima are reached, a level ends up with fewer goals than it drew, or with
            // none if no grid objective is left for the first.
            if (open.count() == 0)
                break;
            var chosen = open.roll();
            used[chosen] = used.GetValueOrDefault(chosen) + 1;
            // The weight of a GoalRef holds the index into weights, by which Redo takes back the
            // count. The amount goes by the number of goals aimed at, even if the loop ends early.
            goals.Add(new(weights[chosen].Type, AmountOf(weights[chosen].Type, count)) { weight = chosen });
        }
        return goals;
    }

    /// <summary>
    /// Grid objectives and types without amounts get 0. With amounts 30 and 20 and an increment of
    /// 5, a level of two goals asks for 25; three goals lie past the end and fall back to the first
    /// amount, 35.
    /// </summary>
    int AmountOf(Goal.GoalType type, int goals) =>
        Goal.IsGoalGridObjective(type) || econ.goalRequirements.GetValueOrDefault(type) is not { Length: > 0 } amounts ? 0
        : (goals <= amounts.Length ? amounts[goals - 1] : amounts[0]) + player.goalRequirementIncrement.GetValueOrDefault(type);

    int ChooseSpecialLayout(LevelRef level, NodeType flag)
    {
        // Layout ids count from 1, hence the -1 here and the +1 in the result; 0 means no layout.
        var (candidates, board) = (layouts.GetGridLayoutsByType(flag), layouts.NormalLayouts[level.layoutId - 1]);
        // Draws may repeat, so there are more of them the more candidates there are: 150
        // candidates get 301 draws. Dot layouts aren't checked against the board, so their first
        // draw is taken.
        for (var attempt = Math.Max(LeastAttempts, 2 * candidates.Length); attempt >= 0; attempt--)
        {
            var candidate = random.Next(candidates.Length);
            if (flag == NodeType.Dot || SpecialLayouts.CheckEntireRowColumnCompatible(board, candidates[candidate], flag))
                return candidate + 1;
        }
        return 0;
    }
}
