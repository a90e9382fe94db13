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
    }

    /// <summary>Finishes one level after the other, without their screens.</summary>
    public static IEnumerable<(GameLevel Level, double Milliseconds)> Play(WordGames.GameNames title, int last)
    {
        Loop.Reset();
        App.Forget();
        App.Game = title;
        var configs = AppConfigs.Of(title);
        Scenes.Source = _ => _ => { };
        Scenes.Load("levels");
        Scenes.Create("app", configs, new WordApp { appConfigs = configs });
        App.Player.playerBucket = "A";
        TKDataParser.Instance.Random = new(1);
        while (!TKDataParser.HasInitialized)
            Loop.Frame(1 / 60.0);

        for (var number = 1; number <= last; number++)
        {
            App.Player.level = number;
            var start = Stopwatch.GetTimestamp();
            var level = PlayingLevel.GetLevelForPlayerLevel(-1, checkLevelSkip: true);
            yield return (level, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            PlayingLevel.CompleteLevel(GameplayMode.NormalProgression, null);
            App.Player.level++;
            TDLChapterManager.Instance.LevelWasCompleted();
            Loop.Frame(1 / 60.0);
        }
    }
}
