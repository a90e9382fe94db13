/*
 * Plays two spans of levels in each of two titles, swiping each open word by script. Print opens a
 * span, takes the words from Solve and moves on with GoOn, while Wait steps the game's loop until
 * a condition holds. Solve is lazy and must be run to its end before GoOn, which waits for the
 * level to be over.
 */
using Engine;
using Game;

namespace Benchmark;

/// <summary>Solves hundreds of levels as a quick finger does, and counts the right words that the wheel took for others: benchmark/run swipes.</summary>
static class Swipes
{
    /// <summary>
    /// Both ends are included, so the second span has 251 levels.
    /// </summary>
    static readonly (int First, int Last)[] spans = [(1, 250), (900, 1150)];

    public static int Print()
    {
        var refusals = 0;
        foreach (var title in new[] { WordGames.GameNames.Tandrel, WordGames.GameNames.Caskel })
            foreach (var (first, last) in spans)
            {
                var (words, refused) = (0, new List<string>());
                Open(title, first);
                for (var level = first; level <= last; level++)
                {
                    foreach (var (word, isTaken) in Solve())
                    {
                        words++;
                        if (!isTaken)
                            refused.Add($"{word} in level {level}");
                    }
                    GoOn(level);
                }
                Console.WriteLine($"{title} {first}–{last}: {words} words swiped, {refused.Count} refused {string.Join(", ", refused)}");
                refusals += refused.Count;
            }
        // The exit code of the program: 1 as soon as one word was refused.
        return refusals == 0 ? 0 : 1;
    }

    static void Open(WordGames.GameNames title, int level)
    {
        Levels.Begin(title);
        Scenes.Source = TitleScenes.Find;
        App.Player.playerBucket = "A";
        App.Player.level = level;
        Scenes.Load("Game");
    }

    static IEnumerable<(string Word, bool IsTaken)> Solve()
    {
        // The wheel may not be there yet, or may lack the letters, so this waits for an open word
        // that can be traced on it.
        Wait(() => LetterWheel.instance?.OpenWords.Any(word => LetterWheel.instance.PathOf(word) != null) == true);
        if (!TutorialManager.IsShowing && Popups.AreShown)
        {
            Popups.CloseAll();
            // Closed popups may still cover the wheel for some frames; a swipe waits until the
            // scene itself is in front at its centre.
            Wait(() => Hits.Front(LetterWheel.instance!.centerPoint.ScreenPosition)?.Root.Name == "Scene");
        }
        // Looks afresh after each word, since an answer changes which words are open.
        while (LetterWheel.instance!.OpenWords.FirstOrDefault(word => LetterWheel.instance.PathOf(word) != null) is { } word)
        {
            var script = new Script(new ScriptLines([$"swipe {word}"]), Console.Out);
            Wait(() =>
            {
                script.Frame(1 / 60.0);
                return script.IsOver;
            });
            Loop.Frame(1 / 60.0);
            // Judged by the board, not by the script: a word that was taken is no longer open.
            var isTaken = !LetterWheel.instance.OpenWords.Contains(word);
            // Enters a refused word directly, so that the level can still be finished and the loop
            // doesn't meet the same word again.
            if (!isTaken)
                AnswerBoard.instance!.CheckAnswer(word);
            yield return (word, isTaken);
        }
    }

    /// <summary>To the next level, without the screens between them.</summary>
    static void GoOn(int level)
    {
        Wait(() => LevelFlow.IsOver);
        // A level that is repeated or skipped would put wrong numbers beside the refused words.
        if (App.Player.level != level + 1)
            throw new InvalidOperationException($"level {level} leads to {App.Player.level}");
        Scenes.Load("Game");
        Loop.Frame(1 / 60.0);
    }

    static void Wait(Func<bool> isDone)
    {
        for (var frame = 0; !isDone(); frame++)
        {
            // About 30 seconds of game time, at 60 frames each.
            if (frame > 1800)
                throw new TimeoutException($"Level {App.Player.level} doesn't go on");
            Loop.Frame(1 / 60.0);
        }
    }
}
