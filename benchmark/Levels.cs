/*
 * Times how long a word title takes to choose its next level and to judge a swiped word. Begin
 * resets the engine and starts the title's app in an empty scene. Play builds on it and yields
 * each level with the time its choice took, completing the level only when the caller asks for
 * another. App and the engine are static, so two runs must not overlap: the next Begin takes away
 * what an unfinished Play works on.
 */
using System.Diagnostics;
using Engine;
using Game;

namespace Benchmark;

/// <summary>What it costs to come to the next level. The frame that opens it has to pay that.</summary>
static class Levels
{
    const int Last = 2000;

    public static IEnumerable<Row> Measure()
    {
        foreach (var title in new[] { WordGames.GameNames.Tandrel, WordGames.GameNames.Caskel })
        {
            var times = Play(title, Last).Select(played => played.Milliseconds).ToArray();
            yield return new($"A new level of {title}", Row.Median(times), "ms", 5);
            yield return new($"The longest that one took, of {Last}", times.Max(), "ms", 16);
        }
        yield return new("Judging a swiped word", Row.Median(Judge()), "ms", 0.05);
    }

    /// <summary>Every word that some levels accept, but for the answer that would end them.</summary>
    static IEnumerable<double> Judge()
    {
        // ToArray plays all 1020 levels before the loop starts, because Begin below resets the app
        // that Play needs. What is left are the levels 1001 to 1020.
        foreach (var (level, _) in Play(WordGames.GameNames.Tandrel, 1020).Skip(1000).ToArray())
        {
            Begin(WordGames.GameNames.Tandrel);
            Scenes.Source = TitleScenes.Find;
            (App.Player.level, level.playerLevel, level.completed) = (1000, 1000, false);
            PlayingLevel.SetLevel(GameplayMode.NormalProgression, level, null, skipSaving: true);
            Scenes.Load("Game");
            // A second and a half of game time for the scene to open, before words are checked on
            // its board.
            for (var frame = 0; frame < 90; frame++)
                Loop.Frame(1 / 60.0);
            foreach (var word in GameLevel.WordsOf(level.extraWords).Concat(GameLevel.WordsOf(level.answers).SkipLast(1)))
            {
                var start = Stopwatch.GetTimestamp();
                AnswerBoard.instance!.CheckAnswer(word);
                yield return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
        }
    }

    /// <summary>Finishes one level after the other, without their screens.</summary>
    /// <param name="events">Live events that go on meanwhile.</param>
    public static IEnumerable<(GameLevel Level, double Milliseconds)> Play(WordGames.GameNames title, int last, string language = "en", params string[] events)
    {
        Begin(title);
        Localization.instance!.currentLanguage = language;
        App.Player.playerBucket = "A";
        // A fixed seed, so that this source gives the same numbers in each run.
        LevelLibrary.Instance.Random = new(1);
        // Loading goes on while frames run. Waiting for it here keeps it out of the first level's
        // time.
        while (!LevelLibrary.HasInitialized)
            Loop.Frame(1 / 60.0);

        App.Player.level = 1;
        // Nothing in the loop itself raises the player's level: that is left to Complete, and
        // without it the loop would not end.
        while (App.Player.level <= last)
        {
            // Done before the clock starts, so the start of the events isn't part of the level's
            // time.
            if (App.Player.level == App.getGameEcon.events_unlockLevel)
                foreach (var one in events)
                    Tweakpages_Events.Instance.StartEvent = one;
            var start = Stopwatch.GetTimestamp();
            var level = BoardMode.Current.ChooseLevel();
            // The time is taken before the level is handed out, so what the caller does with it
            // doesn't count.
            yield return (level, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            PlayMode.Current.Complete();
            Loop.Frame(1 / 60.0);
        }
    }

    public static void Begin(WordGames.GameNames title)
    {
        Loop.Reset();
        App.Forget();
        App.Game = title;
        // Each scene gets a source that adds nothing, so the app runs without screens. Judge sets
        // the real source afterwards.
        Scenes.Source = _ => _ => { };
        Scenes.Load("levels");
        Scenes.Kept.Add(Title.Running.CreateApp());
        Loop.Frame(1 / 60.0);
    }
}
