/*
 * Reports a level step by step: each hook names a step, and Record builds the message and puts it
 * to the server. The start of the level is saved, so its age survives a restart, while the time of
 * the previous step lives only in memory. OnLevelBegun must set the start before it records, and
 * OnLevelReported must clear it only after recording, since Record measures from it.
 */
namespace Game;

/// <summary>Sends each step of a level, with its time, to the service that studies how hard generated levels are. Only titles that ask for it do so.</summary>
public sealed class TimelineTracker : Feature
{
    const int LevelGenerationVersion = 2;

    static readonly TimeSpan longestLevel = TimeSpan.FromDays(1);

    JsonApiRequester? apiRequester;
    DateTime? previousEventAt;

    [SoftSaved("level_gen_start_stamp")] DateTime startStamp;

    enum Step { LevelStart, SpellWord, SpellExtraWord, LevelComplete, UseHint, Dropoff }

    static ApplicationConfig Config => App.Configuration.appConfig;

    public override bool IsOn => Config.uploadLevelGenerationStatistics;

    public override void OnReady()
    {
        // A start that is still saved belongs to a level that was never reported as complete. It
        // counts as dropped only when more than a day old, so a level begun an hour ago can still
        // be resumed.
        if (startStamp != default && DateTimeCheat.UtcNow - startStamp > longestLevel)
            Record(Step.Dropoff);
    }

    public override void OnLevelBegun(PlayedLevel level)
    {
        (startStamp, previousEventAt) = (DateTimeCheat.UtcNow, null);
        Record(Step.LevelStart);
    }

    public override void OnWord(string word, bool isExtra, bool byHints) => Record(isExtra ? Step.SpellExtraWord : Step.SpellWord, word);

    public override void OnHint(HintUse hint) => Record(Step.UseHint);

    public override void OnLevelReported(PlayedLevel level)
    {
        Record(Step.LevelComplete);
        startStamp = default;
        Save();
    }

    void Record(Step step, string word = "")
    {
        // One reading of the clock serves both durations, so they agree with each other. They are
        // sent as whole milliseconds: a word found 2.5 seconds after the start gives 2500.
        var (now, game) = (DateTimeCheat.UtcNow, GameController.instance);
        var levelWord = game.Exists() ? game.GetLevelWord() : "";
        var data = new Dictionary<string, object>
        {
            ["l_index"] = App.Meta.PlayerLevel, ["l_word"] = levelWord, ["l_words"] = game.OrNone()?.gameLevel?.answers ?? "",
            ["t_seconds"] = (long)(now - startStamp).TotalMilliseconds, ["is_level_word"] = word.Length > 0 && word == levelWord,
        };
        // Left out for the first step of a level, for the first one after a restart, and when no
        // whole millisecond has passed.
        if (previousEventAt is { } previous && (long)(now - previous).TotalMilliseconds is > 0 and var delta)
            data["seconds"] = delta;
        if (word.Length > 0)
            data["word"] = word;
        (apiRequester ??= new(Config.levelGenerationUrl)).DoPut("", new Dictionary<string, object>
        {
            ["version"] = LevelGenerationVersion, ["game"] = Config.gameName.ToLowerInvariant(), ["date"] = JsonDictionary.TotalSeconds(DateTimeCheat.ServerNow),
            ["user"] = DeviceIdPlugin.GetDeviceId(), ["game_mode"] = (int)PlayMode.Current.TrackedMode, ["type"] = step.ToString(),
            ["lang"] = App.Meta.GetCurrentLanguage(), ["event_data"] = data,
        }, null);
        previousEventAt = now;
        Save();
    }
}
