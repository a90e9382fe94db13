using System.Collections;
using Game;

namespace QMB.Minigames.ImageQuiz;

/// <param name="word">What it shows, in capitals.</param>
public sealed record ImageQuizLevelInfo(string word, Sprite picture);

/// <summary>Has the next pictures ready. Each comes from the game server once and is kept, so that it can be played without a connection later.</summary>
sealed class ImageQuizDataManager
{
    const string RESOURCE_PATH = "minigames/ImageQuiz/image_quiz_data", UsedLevels = "IMAGEQUIZ:usedLevels", Folder = "imgquiz", OnServer = "content/mg/iq";
    const int MINIMUM_IMAGE_COUNT_IN_CACHE = 5, DownloadAttempts = 2, MAX_IMAGE_FAIL_ATTEMPTS_BEFORE_ABORT = 3;

    /// <summary>The list begins with what everybody knows: so many at first, and some more with each level.</summary>
    const int FirstWords = 60, MoreWords = 3;

    readonly List<string> words = Json.Read<List<string>>(Resources.Text(RESOURCE_PATH) ?? "") ?? throw new InvalidOperationException($"{RESOURCE_PATH} is missing");
    readonly Queue<ImageQuizLevelInfo> stageQuizLevels = [];

    public bool IsLoading { get; private set; }

    /// <summary>The one to play; null while there is none.</summary>
    public ImageQuizLevelInfo? Current => stageQuizLevels.TryPeek(out var level) ? level : null;

    static string LocalImageStoragePath => Path.Combine(RemoteResourcesLoadingController.CacheFolder, Folder);

    /// <summary>A routine that fetches what is missing, unless another one does.</summary>
    public IEnumerator LoadQuizLevels(int playerLevel)
    {
        if (IsLoading)
            yield break;
        IsLoading = true;
        var tried = stageQuizLevels.Select(level => level.word.ToLowerInvariant()).ToList();
        for (var failures = 0; failures < MAX_IMAGE_FAIL_ATTEMPTS_BEFORE_ABORT && stageQuizLevels.Count < MINIMUM_IMAGE_COUNT_IN_CACHE;)
        {
            var word = Draw(playerLevel, tried);
            tried.Add(word);
            var file = Path.Combine(LocalImageStoragePath, word);
            for (var attempt = 0; attempt < DownloadAttempts && !File.Exists(file); attempt++)
            {
                var isAnswered = false;
                RemoteResourcesLoadingController.DownloadItem($"{App.ApiRequester?.ServerURL}/{OnServer}/{word}.png", word, "", LocalImageStoragePath, (_, _) => isAnswered = true);
                yield return Wait.For(() => isAnswered);
            }
            if (ImageLoadingController.GetSprite(file) is { } picture)
                stageQuizLevels.Enqueue(new(word.ToUpperInvariant(), picture));
            else
            {
                failures++;
                // What can't be read is fetched anew.
                if (File.Exists(file))
                    File.Delete(file);
            }
        }
        IsLoading = false;
    }

    string Draw(int playerLevel, List<string> tried)
    {
        var used = PreferenceArrays.GetIntArray(UsedLevels).Where(index => index >= 0 && index < words.Count).Select(index => words[index]).ToHashSet();
        var free = words.FindAll(word => !used.Contains(word) && !tried.Contains(word));
        if (free.Count == 0)
        {
            PreferenceArrays.SetIntArray(UsedLevels, []);
            free = words.FindAll(word => !tried.Contains(word));
        }
        var known = free.FindAll(word => words.IndexOf(word) < FirstWords + MoreWords * playerLevel);
        return known.Count > 0 ? known[Random.Shared.Next(known.Count)] : free[0];
    }

    /// <summary>It was solved, or given up: it comes again only after all others.</summary>
    public void ConsumeCurrentLevel()
    {
        if (!stageQuizLevels.TryDequeue(out var played))
            return;
        PreferenceArrays.SetIntArray(UsedLevels, [.. PreferenceArrays.GetIntArray(UsedLevels), words.IndexOf(played.word.ToLowerInvariant())]);
        PreferenceSaver.SavePlayerPrefs();
    }
}
