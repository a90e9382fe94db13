/*
 * Holds the rules of a game in which a word is changed one letter at a time into requiredWord,
 * through known words only. InitMonoSingleton has to fill pool before StartLevel draws a start and
 * a target from it. View ties the callbacks of LadderScreen to the rules, and a touched key leads
 * to Change, which moves the word on, has the screen climb and tests for a win or a dead end. The
 * queue ladder bars the latest words from coming back. WayUp searches the shortest way for the
 * lesson and for NextMove.
 */
using Game;

namespace QMB.Minigames.Ladder;

/// <summary>Each word is a rung: one letter changes at a time, and the acorn waits at the top.</summary>
public sealed class WordLadderController : Minigame<WordLadderController>
{
    const string Folder = "minigames/WordLadder/";
    const int MAX_FOUND_WORDS = 5, Shortest = 3, Longest = 5;
    const float ResultSeconds = 1;

    static readonly Vector2 tall = new(1080, 1640), wide = new(1840, 900);

    readonly HashSet<string> validWords = MinigameWords.Known(Shortest, Longest);
    /// <summary>
    /// The words left behind, oldest first and at most MAX_FOUND_WORDS; the current word isn't
    /// among them.
    /// </summary>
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
        (game.screen.Offered, game.screen.Chosen, game.screen.IsDeadEnd) = (game.GenerateLettersForTappedLetter, game.Change, game.IsDeadEnd);
        MinigameScene.Fill(scene, game, game.screen.View(tall, wide), (tall, wide));
        scene.Add(game.screen.Teacher());
    }

    public override void InitMonoSingleton() =>
        pool = new(Json.Read<List<string[]>>(Resources.Text(Folder + "word_ladder_levels") ?? "") ?? throw new InvalidOperationException("Word Ladder has no levels"), "word_ladder_drawn");

    protected override void StartLevel(int level)
    {
        // The first word of an entry is the start, the second the target.
        var ends = pool.Draw();
        (chosenWord, requiredWord) = (ends[0], ends[1]);
        // Has to be empty before Begin and FirstStep, which both look for letters that ladder
        // doesn't bar.
        ladder.Clear();
        screen.Begin(chosenWord, requiredWord, teaches: level == 0 ? FirstStep() : null);
    }

    /// <summary>A word of the last rungs doesn't come again.</summary>
    public List<char> GenerateLettersForTappedLetter(int index) => LettersFor(chosenWord, index, ladder);

    /// <summary>
    /// Tries A to Z at one place and skips the letter already there, which would leave the word as
    /// it is. The words to avoid are passed in, so that IsDeadEnd can ask about a move not yet
    /// made.
    /// </summary>
    List<char> LettersFor(string from, int index, IReadOnlyCollection<string> last) =>
        [.. Enumerable.Range('A', 26).Select(code => (char)code).Where(letter => letter != from[index] && With(from, index, letter) is var word && validWords.Contains(word) && !last.Contains(word))];

    /// <summary>After this letter no other could be changed, and the acorn is out of reach.</summary>
    bool IsDeadEnd(int index, char letter) => With(chosenWord, index, letter) is var next && next != requiredWord && IsEnd(next, [.. ladder.Append(chosenWord).TakeLast(MAX_FOUND_WORDS)]);

    /// <summary>
    /// True if no place has a letter left. IsDeadEnd hands in the list as Change would leave it,
    /// with the current word added and cut to the same length, so the mark on a key agrees with
    /// what follows its touch.
    /// </summary>
    bool IsEnd(string word, IReadOnlyCollection<string> last) => Enumerable.Range(0, word.Length).All(place => LettersFor(word, place, last).Count == 0);

    /// <summary>
    /// With("CAT", 1, 'O') joins "C", 'O' and "T" to "COT".
    /// </summary>
    static string With(string word, int index, char letter) => $"{word[..index]}{letter}{word[(index + 1)..]}";

    void Change(int index, char letter)
    {
        if (IsPaused)
            return;
        var word = With(chosenWord, index, letter);
        // The word is queued before IsEnd is asked, so stepping straight back doesn't count as a
        // way on. A sixth word pushes out the oldest, which may then be used again.
        ladder.Enqueue(chosenWord);
        if (ladder.Count > MAX_FOUND_WORDS)
            ladder.Dequeue();
        chosenWord = word;
        MinigameAudioController.Instance?.PlayGameSpecificSound("PlaceLetter");
        screen.Climb(word, [.. ladder]);
        // Tested before the dead end: the target wins even if nothing leads on from it.
        if (word == requiredWord)
        {
            MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
            screen.Cheer();
            After(ResultSeconds, Win);
        }
        else if (IsEnd(word, ladder))
        {
            screen.Mourn();
            MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
            After(ResultSeconds, Lose);
        }
    }

    /// <summary>The way from here to the top, the shortest there is.</summary>
    List<string>? WayUp()
    {
        // A breadth-first search: seen is the queue of words to look at, and from tells which word
        // each was reached from. Words one step away are all handled before those two away, so the
        // first arrival at the target is by a shortest way.
        var (from, seen) = (new Dictionary<string, string>(), new Queue<string>([chosenWord]));
        while (seen.TryDequeue(out var word))
        {
            if (word == requiredWord)
            {
                List<string> way = [word];
                // Walks back from the target: [DOG], then [COG, DOG], until the current word
                // stands in front.
                while (way[0] != chosenWord)
                    way.Insert(0, from[way[0]]);
                return way;
            }
            // TryAdd fails for a word already reached, so none is queued twice and the search
            // ends. The current word is kept out because the walk back stops there. Words in
            // ladder stay barred for the whole search, although play frees them one by one.
            for (var i = 0; i < word.Length; i++)
                for (var letter = 'A'; letter <= 'Z'; letter++)
                    if ($"{word[..i]}{letter}{word[(i + 1)..]}" is var next && next != chosenWord && validWords.Contains(next) && !ladder.Contains(next) && from.TryAdd(next, word))
                        seen.Enqueue(next);
        }
        return null;
    }

    (int Index, char Letter)? FirstStep() => WayUp() is [_, var next, ..] && Enumerable.Range(0, next.Length).First(i => next[i] != chosenWord[i]) is var index ? (index, next[index]) : null;

    /// <summary>So that one who wants to be stuck doesn't go round in circles.</summary>
    const int Wander = 4;

    /// <summary>Up the shortest way; or else wherever fewest letters lead on.</summary>
    protected override IEnumerable<string> NextMove(bool wins)
    {
        if (chosenWord == requiredWord)
            return [];
        var steps = Enumerable.Range(0, chosenWord.Length).SelectMany(index => GenerateLettersForTappedLetter(index).Select(letter => (Index: index, Letter: letter))).ToList();
        if (steps.Count == 0)
            return [];
        // Without a way up, or when losing is wanted, each step is rated by how many known words
        // differ from its result in one letter, plus a random 0 to 3, and the lowest is taken:
        // counts of 2 and 4 with 3 and 0 added give 5 and 4, so the second wins. The target is
        // avoided unless it is all there is.
        var (place, chosen) = wins && FirstStep() is { } up ? up
            : steps.Where(step => With(chosenWord, step.Index, step.Letter) != requiredWord).DefaultIfEmpty(steps[0]).MinBy(step => validWords.Count(word => word.Length == chosenWord.Length && Apart(word, With(chosenWord, step.Index, step.Letter)) == 1) + Random.Shared.Next(Wander));
        // These are the names LadderScreen gives its tiles; letters count from 1. The letter comes
        // first, since its touch brings up the keys.
        return [$"tap Letter{place + 1}", $"tap Key{chosen}"];
    }

    /// <summary>
    /// Zip stops at the shorter word, so CAT and COTS would give 1 too; the caller compares the
    /// lengths first.
    /// </summary>
    static int Apart(string one, string other) => one.Zip(other).Count(pair => pair.First != pair.Second);
}
