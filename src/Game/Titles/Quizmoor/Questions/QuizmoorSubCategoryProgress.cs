using System.Collections;
using Game;

namespace Quizmoor;

/// <summary>What a player has done in one sub-category.</summary>
public sealed class QuizmoorSubCategoryProgress
{
    /// <summary>How many questions of a difficulty were asked: the place of the next one.</summary>
    public Dictionary<int, int> seenQuestions { get; } = [];

    public int incorrectQuestions, quizzesComplete, crownsCollected, rank, rankProgress;

    /// <summary>All its questions were asked: it rests until players have few others.</summary>
    public bool isFinished;

    public int totalQuestionsSeen => seenQuestions.Values.Sum();

    public string encode() => Json.Write(new Dictionary<string, object>
    {
        ["incorrect"] = incorrectQuestions,
        ["progress"] = seenQuestions.ToDictionary(seen => $"{seen.Key}", seen => (object)seen.Value),
        ["completedQuiz"] = quizzesComplete,
        ["crowns"] = crownsCollected,
        ["rank"] = rank,
        ["rankProgress"] = rankProgress,
        ["finished"] = isFinished,
    });

    /// <summary>What is missing or can't be read stays at nothing.</summary>
    public static QuizmoorSubCategoryProgress decode(string data)
    {
        var stored = new JsonDictionary(Json.Read(data) as IDictionary);
        var progress = new QuizmoorSubCategoryProgress
        {
            incorrectQuestions = Count("incorrect"), quizzesComplete = Count("completedQuiz"), crownsCollected = Count("crowns"), rank = Count("rank"),
            rankProgress = Count("rankProgress"), isFinished = stored.getBool("finished"),
        };
        foreach (DictionaryEntry seen in stored.getJsonDictionary("progress")?.getData() ?? new Hashtable())
            if (LooseValue.TryRead<int>(seen.Key, out var difficulty) && LooseValue.TryRead<int>(seen.Value, out var count))
                progress.seenQuestions[difficulty] = Math.Max(0, count);
        return progress;

        int Count(string key) => Math.Max(0, LooseValue.Read(stored.getData()[key], 0));
    }
}
