using Game;

namespace QMB.Minigames.Ladder;

/// <summary>Each word is a rung: one letter changes at a time, and the acorn waits at the top.</summary>
public sealed class WordLadderController : Minigame<WordLadderController>
{
    const string Folder = "minigames/WordLadder/";
    const int MAX_FOUND_WORDS = 5, Shortest = 3, Longest = 5;
    const float ResultSeconds = 1;

    readonly HashSet<string> validWords = [.. Enumerable.Range(Shortest, Longest - Shortest + 1).SelectMany(length => new[] { "common", "uncommon" }
        .SelectMany(band => Json.Read<List<string>>(Resources.Text($"{Folder}{band}_words/{length}") ?? "") ?? []))];
    readonly Queue<string> ladder = [];
    readonly LadderScreen screen = new();
    Bag<string[]> pool = null!;

    public string chosenWord { get; private set; } = "";
    public string requiredWord { get; private set; } = "";

    protected override string Id => "WordLadder";

    [Scene("mg_wordladder")]
    static void View(Scene scene)
    {
        var game = new WordLadderController();
        var (ladder, keys) = game.screen.View();
        (game.screen.Offered, game.screen.Chosen) = (game.GenerateLettersForTappedLetter, game.Change);
        MinigameScene.Fill(scene, game, new Halves(ladder, keys, LowerShare: 0.26f));
    }

    public override void InitMonoSingleton() =>
        pool = new(Json.Read<List<string[]>>(Resources.Text(Folder + "word_ladder_levels") ?? "") ?? throw new InvalidOperationException("Word Ladder has no levels"), "word_ladder_drawn");

    protected override void StartLevel(int level)
    {
        var ends = pool.Draw();
        (chosenWord, requiredWord) = (ends[0], ends[1]);
        ladder.Clear();
        screen.Begin(chosenWord, requiredWord, teaches: level == 0 ? FirstStep() : null);
    }

    /// <summary>A word of the last rungs doesn't come again.</summary>
    public List<char> GenerateLettersForTappedLetter(int index) =>
        [.. Enumerable.Range('A', 26).Select(code => (char)code).Where(letter => letter != chosenWord[index] && With(index, letter) is var word && validWords.Contains(word) && !ladder.Contains(word))];

    string With(int index, char letter) => $"{chosenWord[..index]}{letter}{chosenWord[(index + 1)..]}";

    void Change(int index, char letter)
    {
        if (IsPaused)
            return;
        var word = With(index, letter);
        ladder.Enqueue(chosenWord);
        if (ladder.Count > MAX_FOUND_WORDS)
            ladder.Dequeue();
        chosenWord = word;
        MinigameAudioController.Instance?.PlayGameSpecificSound("PlaceLetter");
        screen.Step(word, [.. ladder]);
        if (word == requiredWord)
        {
            MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
            screen.Cheer();
            After(ResultSeconds, Win);
        }
        else if (Enumerable.Range(0, word.Length).All(place => GenerateLettersForTappedLetter(place).Count == 0))
        {
            MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
            After(ResultSeconds, Lose);
        }
    }

    /// <summary>The way from here to the top, the shortest there is.</summary>
    List<string>? WayUp()
    {
        var (from, seen) = (new Dictionary<string, string>(), new Queue<string>([chosenWord]));
        while (seen.TryDequeue(out var word))
        {
            if (word == requiredWord)
            {
                List<string> way = [word];
                while (way[0] != chosenWord)
                    way.Insert(0, from[way[0]]);
                return way;
            }
            for (var i = 0; i < word.Length; i++)
                for (var letter = 'A'; letter <= 'Z'; letter++)
                    if ($"{word[..i]}{letter}{word[(i + 1)..]}" is var next && next != chosenWord && validWords.Contains(next) && !ladder.Contains(next) && from.TryAdd(next, word))
                        seen.Enqueue(next);
        }
        return null;
    }

    (int Index, char Letter)? FirstStep() => WayUp() is [_, var next, ..] && Enumerable.Range(0, next.Length).First(i => next[i] != chosenWord[i]) is var index ? (index, next[index]) : null;

    /// <summary>Up the shortest way; or else wherever fewest letters lead on.</summary>
    protected override IEnumerable<string> NextMove(bool wins)
    {
        if (chosenWord == requiredWord)
            return [];
        var steps = Enumerable.Range(0, chosenWord.Length).SelectMany(index => GenerateLettersForTappedLetter(index).Select(letter => (Index: index, Letter: letter))).ToList();
        if (steps.Count == 0)
            return [];
        var (place, chosen) = wins && FirstStep() is { } up ? up
            : steps.Where(step => With(step.Index, step.Letter) != requiredWord).DefaultIfEmpty(steps[0]).MinBy(step => validWords.Count(word => word.Length == chosenWord.Length && Apart(word, With(step.Index, step.Letter)) == 1));
        return [$"tap Letter{place + 1}", $"tap Key{chosen}"];
    }

    static int Apart(string one, string other) => one.Zip(other).Count(pair => pair.First != pair.Second);
}
