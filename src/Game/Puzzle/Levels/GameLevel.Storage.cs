using System.Collections;

namespace Game;

/// <summary>The level as stored text. What a text lacks keeps its value.</summary>
public partial class GameLevel
{
    const char Separator = '#';
    const int ShortestRecord = 6;

    public string ToJSON() => Json.Write(new OrderedDictionary<string, object?>
    {
        ["word"] = OrNone(word),
        ["answers"] = OrNone(answers),
        ["extraWords"] = OrNone(extraWords),
        ["levelName"] = OrNone(lvlName),
        ["playerLevel"] = playerLevel,
        ["coords"] = OrNone(coords),
        ["gridSize"] = OrNone(gridSize),
        ["completed"] = completed,
        ["availExtraReq"] = OrNone(availExtraReq),
        ["avgCompletionTime"] = avgCompletionTime,
        ["levelProgress"] = levelProgress,
        ["wordsCount"] = actualWordCount,
        ["isChallengingLevel"] = isChallengingLevel,
        ["goldenApplesExDifficulty"] = goldenExtraDifficulty,
        ["goldenApplesStreaks"] = goldenStreaks,
        ["goldenApplesStreaksSub"] = goldenStreaksSubBonus,
        ["goldenApplesExWords"] = goldenExtraWords,
        ["goldenApplesExWordsSub"] = goldenExtraWordsSubBonus,
        ["highestWordStreak"] = highestWordStreak,
        ["language"] = OwnLanguage,
    });

    public void FromJSON(string jsonString)
    {
        if (Json.Read(jsonString) is not IDictionary stored)
            return;
        word = Text("word", word);
        answers = Text("answers", answers);
        extraWords = Text("extraWords", extraWords);
        if (stored.Contains("levelName"))
            levelName = Text("levelName", "");
        playerLevel = (int)Math.Clamp(Number("playerLevel", playerLevel), int.MinValue, int.MaxValue);
        coords = Text("coords", coords);
        gridSize = Text("gridSize", gridSize);
        completed = LooseValue.Read(stored["completed"], completed);
        availExtraReq = Text("availExtraReq", availExtraReq);
        avgCompletionTime = (float)Number("avgCompletionTime", (decimal)avgCompletionTime);
        levelProgress = LooseValue.TextsOf(stored["levelProgress"]) ?? levelProgress;
        actualWordCount = LooseValue.Read(stored["wordsCount"], actualWordCount);
        isChallengingLevel = LooseValue.Read(stored["isChallengingLevel"], isChallengingLevel);
        goldenExtraDifficulty = LooseValue.Read(stored["goldenApplesExDifficulty"], goldenExtraDifficulty);
        goldenStreaks = LooseValue.Read(stored["goldenApplesStreaks"], goldenStreaks);
        goldenStreaksSubBonus = LooseValue.Read(stored["goldenApplesStreaksSub"], goldenStreaksSubBonus);
        goldenExtraWords = LooseValue.Read(stored["goldenApplesExWords"], goldenExtraWords);
        goldenExtraWordsSubBonus = LooseValue.Read(stored["goldenApplesExWordsSub"], goldenExtraWordsSubBonus);
        highestWordStreak = LooseValue.Read(stored["highestWordStreak"], highestWordStreak);
        language = Text("language", language);

        string Text(string key, string otherwise) => stored[key] is { } value ? LooseValue.TextOf(value) : otherwise;
        decimal Number(string key, decimal otherwise) => LooseValue.Read(stored[key], otherwise);
    }

    /// <summary>The words and the layout alone, without the progress.</summary>
    public string Serialize() =>
        string.Join(Separator, word, answers, extraWords, lvlName, coords, gridSize, availExtraReq, OwnLanguage, avgCompletionTime);

    /// <summary>Null for a text that holds no level.</summary>
    public static GameLevel? Deserialize(string? data)
    {
        if (data?.Split(Separator) is not { Length: >= ShortestRecord } parts)
            return null;
        var languageAt = parts.Length > ShortestRecord ? ShortestRecord + 1 : ShortestRecord;
        return new()
        {
            word = parts[0],
            answers = parts[1],
            extraWords = parts[2],
            levelName = parts[3],
            coords = parts[4],
            gridSize = parts[5],
            availExtraReq = parts.ElementAtOrDefault(ShortestRecord) ?? "",
            language = parts.ElementAtOrDefault(languageAt) ?? "",
            avgCompletionTime = LooseValue.Read(parts.ElementAtOrDefault(languageAt + 1), 0f),
        };
    }

    /// <summary>The language it was made in, which may not be the one in use by now.</summary>
    string OwnLanguage => language.Length > 0 ? language : App.Meta.GetCurrentLanguage();

    static string? OrNone(string text) => text.Length > 0 ? text : null;
}
