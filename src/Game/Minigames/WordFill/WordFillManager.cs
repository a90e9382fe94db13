/*
 * Runs the game from its tables to a win or a lost heart. InitMonoSingleton reads the tables that
 * StartLevel needs; StartLevel then picks a lesson or a random board, sets the clock and shows the
 * level. A released word comes from the board to Check, which spreads an answer, rewards an extra
 * word with time or refuses it. A full board leads to Win, a clock that has run out to RunOut.
 * While lesson steps are queued, just the word of the first one is accepted.
 */
using Game;

namespace QMB.Minigames.WordFill;

/// <summary>A slice of toast full of letters: each word found is spread with jam, until no bread is left.</summary>
public sealed class WordFillManager : HeartGame<WordFillManager>
{
    const string Folder = "minigames/WordFill/", Used = "word_fill_categories";
    const int Lessons = 2, MostUsed = 50, ShortestWord = 3, LongestWord = 8;
    const float ExtraSeconds = 5, ResultSeconds = 1.5f, JoyAfter = 0.9f;

    static readonly Vector2 tall = new(1080, 1540), wide = new(1840, 900);

    sealed record Step(string Word, string Key, string Message);

    /// <summary>The words that are asked for at first, and what is said meanwhile.</summary>
    static readonly Step[][] lessons =
    [
        [new("RED", "wordfill_tutorial_1", "Find words that match the theme"), new("TAN", "wordfill_tutorial_2", "Complete levels by finding every word")],
        [new("HOW", "wordfill_tutorial_3", "Extra words award more time!")],
    ];

    readonly ToastScreen screen;
    readonly SceneObject clockView;
    readonly MinigameClock clock;
    readonly Queue<Step> steps = [];

    /// <summary>The squares of all words that have counted.</summary>
    readonly List<HashSet<Cell>> usedPaths = [];

    Dictionary<string, WFLShapeDef> shapeDefs = null!;
    Dictionary<string, List<WFLComb>> levelConfigs = null!;
    List<WFCategory> categories = null!;
    List<WordFillTime> times = null!;
    HashSet<string> commonAndUncommonWords = null!;
    WordFillLevel level = null!;

    protected override string Id => "WordFill";

    public WordFillManager()
    {
        // Time counts neither in a pause nor while a lesson step is waiting.
        clockView = MinigameClock.View(out clock, Palette.Hex("#C2183E"), () => !IsPaused && steps.Count == 0, RunOut);
        screen = new(() => !IsPaused, Check);
    }

    [Scene("mg_wordfill")]
    static void View(Scene scene)
    {
        var game = new WordFillManager();
        MinigameScene.Fill(scene, game, game.screen.View(tall, wide), (tall, wide), game.Hearts, game.clockView);
        scene.Add(game.screen.Teacher());
    }

    public override void InitMonoSingleton()
    {
        // Keyed by the id that directives name; a second shape with the same id would throw.
        shapeDefs = Read<List<string>>("shape_def").Select(line => new WFLShapeDef(line)).ToDictionary(shape => shape.Id);
        levelConfigs = Read<Dictionary<string, List<string>>>("word_fill_configurations").ToDictionary(size => size.Key, size => size.Value.ConvertAll(line => new WFLComb(line)));
        categories = [.. MinigameWords.Themes.Select(theme => new WFCategory(theme.Key, theme.Value))];
        times = Read<List<WordFillTime>>("word_fill_levels");
        commonAndUncommonWords = MinigameWords.Known(ShortestWord, LongestWord);
    }

    /// <summary>
    /// A table that yields nothing stops here with its name, not later in the middle of a level.
    /// </summary>
    static T Read<T>(string table) where T : class => Json.Read<T>(Resources.Text(Folder + table) ?? "") ?? throw new InvalidOperationException($"Word Fill has no {table}");

    protected override void StartLevel(int playerLevel)
    {
        // Levels past the end keep to the last row: with 40 rows, level 55 uses row 39.
        var time = times[Math.Min(playerLevel, times.Count - 1)];
        level = playerLevel < Lessons ? WordFillLevel.Lesson(playerLevel) : CreateLevel(time.letters);
        usedPaths.Clear();
        steps.Clear();
        foreach (var step in playerLevel < Lessons ? lessons[playerLevel] : [])
            steps.Enqueue(step);
        // The steps are queued by now, so the clock of a lesson waits for them.
        clock.Start(time.seconds);
        screen.Show(level);
        ShowStep();
    }

    /// <summary>Words of a theme that has not been there lately.</summary>
    WordFillLevel CreateLevel(int letters)
    {
        var combinations = levelConfigs[$"{letters}"];
        var combination = combinations[Random.Shared.Next(combinations.Count)];
        var used = PreferenceArrays.GetStringArray(Used);
        var fitting = categories.FindAll(combination.CanSupport);
        // A random theme that is not in the used list comes first. If they all are, the one
        // nearest the front is taken, which was played longest ago. At least one theme must
        // support the combination.
        var category = fitting.Where(theme => !used.Contains(theme.Name)).OrderBy(_ => Random.Shared.Next()).FirstOrDefault() ?? fitting.MinBy(theme => Array.IndexOf(used, theme.Name))!;
        // The theme moves to the end: A, B, C becomes A, C, B after B is played. Beyond 50 names
        // the oldest drop out.
        PreferenceArrays.SetStringArray(Used, [.. used.Where(name => name != category.Name).Append(category.Name).TakeLast(MostUsed)]);
        return WordFillLevel.Create(combination, combination.BuildDirectives[Random.Shared.Next(combination.BuildDirectives.Count)], category, shapeDefs);
    }

    bool Check(string word, IReadOnlyList<Cell> path)
    {
        // Refusing here makes the board shake the letters, and the step stays in the queue.
        if (steps.TryPeek(out var step) && word != step.Word)
            return false;
        if (level.IsAnswer(word, path))
        {
            screen.Spread(path);
            usedPaths.Add([.. path]);
            Accept();
            if (screen.IsFull)
            {
                MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
                screen.Cheer();
                // The pause outlasts the hop: on 20 letters the last one starts after 0.35 seconds
                // and takes 0.36.
                Rest(JoyAfter, Win);
            }
            return true;
        }
        // Squares are compared as a set, so the same ones in another order earn nothing more.
        // Letters of an extra word stay free, and other squares that share some of them can still
        // count.
        if (usedPaths.Exists(used => used.SetEquals(path)) || !commonAndUncommonWords.Contains(word))
            return false;
        usedPaths.Add([.. path]);
        clock.Add(ExtraSeconds);
        screen.ShowExtra((int)ExtraSeconds);
        Accept();
        return true;
    }

    void Accept()
    {
        MinigameAudioController.Instance?.PlayButtonSound(2);
        // In a lesson this is the step whose word has just passed Check; otherwise the queue is
        // empty and nothing happens. Taking the last step lets the clock run.
        steps.TryDequeue(out _);
        ShowStep();
    }

    void ShowStep()
    {
        if (steps.TryPeek(out var step))
            screen.Teach(Localization.Localize(step.Key, step.Message), step.Word);
        else
            screen.EndLesson();
    }

    void RunOut()
    {
        MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
        // Spreads the answers directly and not through Check, so the full board does not count as
        // a win.
        screen.ShowAnswers();
        LoseHeart(ResultSeconds);
    }

    /// <summary>
    /// A waiting lesson step comes first, whatever wins says, as no other word would be accepted.
    /// </summary>
    protected override IEnumerable<string> NextMove(bool wins) =>
        steps.TryPeek(out var step) ? [$"swipe {step.Word}"] : wins ? screen.OpenWords.Take(1).Select(word => $"swipe {word}") : ["wait 1"];
}

/// <summary>
/// The letters, written as text, must be a key of the configurations; the seconds are what the
/// clock starts with.
/// </summary>
public sealed record WordFillTime(int letters, float seconds);
