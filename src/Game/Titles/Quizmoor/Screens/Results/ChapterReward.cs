using Game;

namespace Quizmoor;

/// <summary>Coins for every ten levels, once.</summary>
static class ChapterReward
{
    const string lastChapterCollectedKey = "LCCK";

    static int Chapters => App.Meta.PlayerLevel / QuizmoorEcon.levelsPerChapter;

    public static bool IsDue => Chapters > Preferences.GetInt(lastChapterCollectedKey) / QuizmoorEcon.levelsPerChapter;

    /// <summary>Marked and paid in one, before it is shown.</summary>
    public static void Pay()
    {
        Preferences.SetInt(lastChapterCollectedKey, App.Meta.PlayerLevel);
        Currency.Coins.Pay(QuizmoorEcon.chapterReward, "QuizmoorChapterComplete");
    }
}
