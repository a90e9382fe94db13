/*
 * Runs a round in which each scrambled word of a drawn theme has to be spelled. StartLevel reads
 * the word lengths from the level data, Draw finds a theme and a word for each length, and every
 * word gets a WordJumbleWordArea that Arrange places. An area reports through Completed to
 * OnWordCompleted, which wins once all are solved. Layout, hints, the win test and NextMove share
 * wordAreas, so it has to be emptied and refilled together with the children of wordAreaParent.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames.WordJumble;

/// <summary>The wind has mixed up the washing: peg each word back on its line.</summary>
public sealed class WordJumbleGameplayController : Minigame<WordJumbleGameplayController>
{
    const string Levels = "minigames/WordJumble/levels";
    const int maxWithoutRepeat = 50, TutorialLevel = 0;
    const float ResultSeconds = 0.6f, HintHeight = 170, ThemeHeight = 100;

    static readonly Vector2 tall = new(1080, 1640), wide = new(1840, 900);

    readonly Dictionary<string, Dictionary<string, string>> availableData = MinigameWords.Themes;
    readonly Dictionary<string, Dictionary<string, string>> levelData = Json.Read<Dictionary<string, Dictionary<string, string>>>(Resources.Text(Levels) ?? "") ?? [];
    /// <summary>
    /// Ordered from the theme used longest ago to the latest; Draw relies on this order when it has
    /// to repeat one.
    /// </summary>
    readonly List<string> usedKeys = [];
    readonly List<WordJumbleWordArea> wordAreas = [];
    readonly SceneObject wordAreaParent = new("Lines");
    readonly Label theme = Pill("", 46, 0.5f, "Theme");

    protected override string Id => "WordJumble";

    [Scene("mg_wordjumble")]
    static void View(Scene scene)
    {
        var game = new WordJumbleGameplayController();
        var hint = Skin.Wear(MinigameSkin.Instance, () => Push("Hint", Localization.Localize("hint_upper", "HINT"), Tone.Quiet, game.Hint, 360, 130, "bulb"));
        var field = new SceneObject("Washing") { game.theme.Object.At(0, -ThemeHeight / 2, Anchors.Top), game.wordAreaParent, hint.Object.At(0, HintHeight / 2, Anchors.Bottom) };
        field.Arrange(game.Arrange);
        MinigameScene.Fill(scene, game, field, (tall, wide));
    }

    protected override void StartLevel(int level)
    {
        // Levels past the end repeat the last entry: with 20 entries, level 25 reads key "19". The
        // lengths stay text because they are the keys of a theme's words.
        var lengths = levelData[$"{Math.Min(level, levelData.Count - 1)}"]["WordLength"].Split('-');
        var (name, words) = Draw(lengths);
        theme.Text = name.ToUpperInvariant();
        wordAreaParent.DestroyChildren();
        wordAreas.Clear();
        foreach (var word in words)
        {
            var area = new WordJumbleWordArea(word) { Completed = OnWordCompleted };
            wordAreas.Add(area);
            wordAreaParent.Add(area.View());
        }
        // Only now, since the size of a line depends on how many areas there are.
        Arrange(Screen.IsWide);
        if (level == TutorialLevel)
            wordAreas[0].Hint();
    }

    /// <summary>One line below the other; in a wide window two side by side.</summary>
    void Arrange(bool isWide)
    {
        var room = (isWide ? wide : tall) - new Vector2(0, HintHeight + ThemeHeight);
        var columns = isWide ? 2 : 1;
        // Rounded up: five words in two columns make (5 + 1) / 2 = 3 rows. Without words it is 0,
        // but the division by rows stands inside the loop and isn't reached.
        var rows = (wordAreas.Count + columns - 1) / columns;
        wordAreaParent.Position = new(0, (HintHeight - ThemeHeight) / 2);
        for (var i = 0; i < wordAreas.Count; i++)
        {
            // A last row that isn't full is centred by its own count: the fifth of five words has
            // inRow 1 and so X 0.
            var inRow = Math.Min(columns, wordAreas.Count - i / columns * columns);
            var size = new Vector2(room.X / columns, room.Y / rows);
            wordAreas[i].Place(new((i % columns - (inRow - 1) / 2f) * size.X, ((rows - 1) / 2f - i / columns) * size.Y), size);
        }
    }

    /// <summary>A theme that has not been there lately and has a word for each length, none of them twice.</summary>
    (string Name, List<string> Words) Draw(string[] lengths)
    {
        var names = availableData.Keys.Except(usedKeys).ToList();
        names.Shuffle();
        // Fresh themes come first in random order, then the used ones, oldest first.
        foreach (var name in names.Concat(usedKeys.ToArray()))
        {
            var words = new List<string>();
            foreach (var length in lengths)
                if (availableData[name].GetValueOrDefault(length)?.Split('-').Except(words).ToList() is { Count: > 0 } fitting)
                    words.Add(fitting[Random.Shared.Next(fitting.Count)]);
            // A length for which no unused word was found added nothing, so a short list means the
            // theme doesn't fit.
            if (words.Count != lengths.Length)
                continue;
            // Taking the name out before adding it keeps it in the list once and moves it to the
            // latest end.
            usedKeys.Remove(name);
            usedKeys.Add(name);
            if (usedKeys.Count > maxWithoutRepeat)
                usedKeys.RemoveAt(0);
            return (name, words);
        }
        throw new InvalidOperationException($"No theme has words of {string.Join(", ", lengths)} letters");
    }

    void OnWordCompleted()
    {
        MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
        // The area sets IsCompleted before it calls this, so the last word counts as solved here.
        if (wordAreas.TrueForAll(area => area.IsCompleted))
            After(ResultSeconds, Win);
    }

    /// <summary>One letter for good, in a word that isn't solved.</summary>
    void Hint()
    {
        var open = wordAreas.FindAll(area => !area.IsCompleted);
        if (!IsPaused && open.Count > 0)
            open[Random.Shared.Next(open.Count)].Hint();
    }

    /// <summary>Nothing is lost here but time.</summary>
    protected override IEnumerable<string> NextMove(bool wins) =>
        wordAreas.FindIndex(area => !area.IsCompleted) is >= 0 and var index ? wordAreas[index].NextMove() : [];
}
