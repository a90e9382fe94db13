using Game;
using static Game.Look;

namespace QMB.Minigames.WordJumble;

/// <summary>The wind has mixed up the washing: peg each word back on its line.</summary>
public sealed class WordJumbleGameplayController : Minigame<WordJumbleGameplayController>
{
    const string Words = "minigames/WordJumble/words", Levels = "minigames/WordJumble/levels";
    const int maxWithoutRepeat = 50, TutorialLevel = 0;
    const float ResultSeconds = 0.6f, HintHeight = 180;

    readonly Dictionary<string, Dictionary<string, string>> availableData = Json.Read<Dictionary<string, Dictionary<string, string>>>(Resources.Text(Words) ?? "") ?? [];
    readonly Dictionary<string, Dictionary<string, string>> levelData = Json.Read<Dictionary<string, Dictionary<string, string>>>(Resources.Text(Levels) ?? "") ?? [];
    readonly List<string> usedKeys = [];
    readonly List<WordJumbleWordArea> wordAreas = [];
    readonly SceneObject wordAreaParent = new("Lines");
    readonly Label theme = Pill("", 46, 0.5f, "Theme");

    protected override string Id => "WordJumble";

    [Scene("mg_wordjumble")]
    static void View(Scene scene)
    {
        var game = new WordJumbleGameplayController();
        var head = new SceneObject("Head") { game.theme.Object.At(0, -60, Anchors.Top) };
        var hint = Skin.Wear(MinigameSkin.Instance, () => Push("Hint", Localization.Localize("hint_upper", "HINT"), Tone.Quiet, game.Hint, 360, 130, "bulb"));
        var washing = new SceneObject("Washing") { game.wordAreaParent.Fill(bottom: HintHeight), hint.Object.At(0, HintHeight / 2, Anchors.Bottom) };
        MinigameScene.Fill(scene, game, new Halves(head, washing, LowerShare: 0.8f));
    }

    protected override void StartLevel(int level)
    {
        var lengths = levelData[$"{Math.Min(level, levelData.Count - 1)}"]["WordLength"].Split('-');
        var (name, words) = Draw(lengths);
        theme.Text = name.ToUpperInvariant();
        wordAreaParent.DestroyChildren();
        wordAreas.Clear();
        var height = wordAreaParent.Height / words.Count;
        for (var i = 0; i < words.Count; i++)
        {
            var area = new WordJumbleWordArea(words[i], new(wordAreaParent.Width, height)) { Completed = OnWordCompleted };
            wordAreas.Add(area);
            wordAreaParent.Add(area.View().At(0, ((words.Count - 1) / 2f - i) * height));
        }
        if (level == TutorialLevel)
            wordAreas[0].Hint();
    }

    /// <summary>A theme that has not been there lately and has a word for each length, none of them twice.</summary>
    (string Name, List<string> Words) Draw(string[] lengths)
    {
        var names = availableData.Keys.Except(usedKeys).ToList();
        names.Shuffle();
        foreach (var name in names.Concat(usedKeys.ToArray()))
        {
            var words = new List<string>();
            foreach (var length in lengths)
                if (availableData[name].GetValueOrDefault(length)?.Split('-').Except(words).ToList() is { Count: > 0 } fitting)
                    words.Add(fitting[Random.Shared.Next(fitting.Count)]);
            if (words.Count != lengths.Length)
                continue;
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
