using System.Collections;
using Game;

namespace Quizmoor;

/// <summary>What the player's way through the questions has brought so far, kept at once after each step.</summary>
public sealed class QuizmoorPlayerPersistenceManager
{
    const string quizmoorPersistenceKey = "quizmoorCatProgress", quizmoorAvailCategoriesKey = "quizmoorlAvailCategories", lastFreeLifeUsedKey = "lflu",
        lastLevelRerollKey = "llrr", currentOmittedCategoriesKey = "coc", unpaidKey = "unpaid", enteredKey = "entered", Moment = "yyyy-MM-dd HH:mm:ss";

    readonly Dictionary<string, QuizmoorSubCategoryProgress> catProgress = [];

    /// <summary>The sub-categories that wait for the player's choice; none when it was made.</summary>
    public List<string> availableCategories { get; private set; } = [];

    /// <summary>Offered before at this player level, and turned down.</summary>
    public List<string> omittedCategories { get; private set; } = [];

    public int lastRerollLevel { get; private set; } = -1;

    /// <summary>By the server's clock.</summary>
    public DateTime lastFreeLifeUsed { get; private set; }

    /// <summary>The latest won quiz, as long as its trunk is closed.</summary>
    public QuizResult? Unpaid { get; private set; }

    /// <summary>A quiz is paid for that the player has neither begun and left nor won, and in which no answer was wrong.</summary>
    public bool HasEntered { get; private set; }

    /// <param name="subCategories">All that have questions.</param>
    public QuizmoorPlayerPersistenceManager(IEnumerable<string> subCategories)
    {
        var stored = new JsonDictionary(Json.Read(SecretPreferences.GetString(quizmoorPersistenceKey)) as IDictionary);
        foreach (var name in subCategories)
            catProgress[name] = QuizmoorSubCategoryProgress.decode(stored.getString(name, ""));
        availableCategories = Names(quizmoorAvailCategoriesKey);
        omittedCategories = Names(currentOmittedCategoriesKey);
        lastRerollLevel = stored.getInt(lastLevelRerollKey, -1);
        lastFreeLifeUsed = DateReader.Parse(stored.getString(lastFreeLifeUsedKey, ""), default);
        Unpaid = QuizResult.Read(stored.getJsonDictionary(unpaidKey));
        HasEntered = stored.getBool(enteredKey);

        List<string> Names(string key) => LooseValue.TextsOf(Json.Read(stored.getString(key, ""))) ?? [];
    }

    static TimeSpan Cooldown => TimeSpan.FromMinutes(QuizmoorEcon.Current.extraLifeCoolDown);

    public DateTime freeLifeAvailableAt => KeptTime.Last(lastFreeLifeUsed) + Cooldown;
    public bool freeLifeAvailable => DateTimeCheat.ServerNow > freeLifeAvailableAt;

    /// <summary>Null for one that the bank doesn't have.</summary>
    public QuizmoorSubCategoryProgress? GetSubCatProgress(string subCategory) => catProgress.GetValueOrDefault(subCategory);

    public int GetCrownsCollected() => catProgress.Values.Sum(one => one.crownsCollected);

    /// <summary>The next question in the order of the file. Where none of this difficulty is left it is a harder one, else an easier one.</summary>
    public QuestionData GetQuestion(QuizmoorSubCategoryData data, int desiredDifficulty)
    {
        var progress = catProgress[data.subCategory];
        var difficulties = data.questionData.Keys.OrderBy(difficulty => difficulty < desiredDifficulty).ThenBy(difficulty => Math.Abs(difficulty - desiredDifficulty)).ToList();
        var open = difficulties.FindIndex(difficulty => progress.seenQuestions.GetValueOrDefault(difficulty) < data.questionData[difficulty].Count);
        // A file may have lost questions since.
        if (open < 0)
            progress.seenQuestions.Clear();
        var chosen = difficulties[Math.Max(0, open)];
        var place = progress.seenQuestions.GetValueOrDefault(chosen);
        progress.seenQuestions[chosen] = place + 1;
        if (progress.totalQuestionsSeen >= data.Count)
        {
            progress.seenQuestions.Clear();
            progress.isFinished = true;
        }
        SaveProgress();
        return data.questionData[chosen][place];
    }

    public void Offer(List<string> names)
    {
        availableCategories = names;
        SaveProgress();
    }

    /// <summary>The player pays for others.</summary>
    public void Omit(IEnumerable<string> names, int level)
    {
        omittedCategories = [.. lastRerollLevel == level ? omittedCategories : [], .. names];
        (lastRerollLevel, availableCategories) = (level, []);
        SaveProgress();
    }

    public void ForgetOmitted() => omittedCategories = [];

    /// <summary>Those that rest come back. Their ranks stay.</summary>
    public void ReopenFinished()
    {
        foreach (var progress in catProgress.Values)
            progress.isFinished = false;
    }

    /// <param name="when">By the server's clock; the earliest time for one that was paid for.</param>
    public void UseFreeLife(DateTime when)
    {
        lastFreeLifeUsed = when;
        SaveProgress();
    }

    public void Keep(QuizResult? unpaid)
    {
        Unpaid = unpaid;
        SaveProgress();
    }

    public void Enter(bool hasEntered)
    {
        HasEntered = hasEntered;
        SaveProgress();
    }

    public void SaveProgress()
    {
        var record = new OrderedDictionary<string, object?>();
        foreach (var (name, progress) in catProgress)
            record[name] = progress.encode();
        record[lastLevelRerollKey] = lastRerollLevel;
        record[currentOmittedCategoriesKey] = Json.Write(omittedCategories);
        record[quizmoorAvailCategoriesKey] = Json.Write(availableCategories);
        record[lastFreeLifeUsedKey] = lastFreeLifeUsed.ToString(Moment);
        if (HasEntered)
            record[enteredKey] = true;
        if (Unpaid != null)
            record[unpaidKey] = Unpaid.Write();
        SecretPreferences.SetString(quizmoorPersistenceKey, Json.Write(record));
        SecretPreferences.Save();
    }
}
