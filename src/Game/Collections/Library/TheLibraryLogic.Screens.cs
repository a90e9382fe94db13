/*
 * Brings the library into the lobby and into the popup after a level. The buttons open the library
 * or the list of earned books. AddTo shows either the progress towards CurrentBookUnlockTarget or,
 * when a chapter book is complete, the cover of LastGrantedBook. OnBookCompleted sets that book,
 * so it must have run before AddTo for a cover to appear.
 */
using static Game.Look;

namespace Game;

public sealed partial class TheLibraryLogic
{
    /// <summary>Beginners have enough to look at.</summary>
    const int SeenFromLevel = 6;

    /// <summary>The first level after the first chapter book.</summary>
    static int FirstLevelWithBooks => ChapterBookLogic.GetCumulativeLevelFromBookAndChapter(2, 1, 0);

    public override IEnumerable<LobbyButton> LobbyButtons =>
    [
        new("Library", "book", "library_upper", "LIBRARY", ShowTheLibrary)
        {
            Place = LobbyPlace.Right,
            Row = MenuRow.Library,
            UnlockLevel = FirstLevelWithBooks,
            DisplayLevel = SeenFromLevel,
            HasNews = () => DateTimeCheat.UtcNow > OfferEnd,
            AnnouncedAs = "library_tip_shown",
        },
        new("BookRewards", "medal", "book_rewards_upper", "Book Rewards", ShowBookRewards)
        {
            Place = LobbyPlace.None,
            Row = MenuRow.BookRewards,
            UnlockLevel = FirstLevelWithBooks,
        },
    ];

    /// <summary>
    /// Shown on level 7 alone, which is also the first level at which AddTo puts progress on the
    /// level popup.
    /// </summary>
    public override string? Novelty => PlayMode.IsNormal && App.Player.level == SeenFromLevel + 1
        ? Localization.Localize("novelty_book", "New: finish these chapters, and the book is yours!") : null;

    public void ShowTheLibrary()
    {
        // DescribeSession reports this count and sets it back to 0; opening the book rewards
        // doesn't add to it.
        libraryAccessed++;
        AmplitudePluginHelper.LastFeatureAccessPoint = SceneDictator.IsInGameScene() ? FeatureAccessPoints.library_gameplaypause_library_button : FeatureAccessPoints.library_lobby_library_button;
        FeatureScreens.Open(new TheLibraryMainScreen());
    }

    static void ShowBookRewards()
    {
        AmplitudePluginHelper.LastFeatureAccessPoint = SceneDictator.IsInGameScene() ? FeatureAccessPoints.chapters_gameplaypause_chapters_button : FeatureAccessPoints.chapters_lobbymenu_chapters_button;
        Popups.Open(new TheLibraryBooksEarnedScreen());
    }

    /// <summary>The next reward after each level; at the end of a chapter book its book, and the choice of the next.</summary>
    public override void AddTo(LevelCompletePopup popup)
    {
        if (!PlayMode.IsNormal)
            return;
        var panel = popup.chapterClearPopup;
        if (!PlayMode.Current.IsChapterComplete)
        {
            if (App.Player.level > SeenFromLevel)
                popup.levelClearPopup.progress.Add(ChapterBookLevelCompleteDisplay.Progress(CurrentBookUnlockTarget));
        }
        else if (!ChapterBookLogic.ShowBookComplete(-1))
        {
            var progress = ChapterBookLevelCompleteDisplay.Progress(CurrentBookUnlockTarget);
            panel.earned.Parent!.Add(progress);
            // Placed right after the earned panel, so it is set once both have the same parent.
            progress.SiblingIndex = panel.earned.SiblingIndex + 1;
        }
        else if (LastGrantedBook is { } book)
        {
            // OnBookCompleted has already cleared the target. Reading CurrentBookUnlockTarget here
            // would pick and store the next one before the player has chosen, so the granted book
            // is taken from LastGrantedBook.
            panel.earned.Active = true;
            panel.earned.Add(LibraryBookDisplay.Cover(book, Screen.IsWide ? 150 : 250).Named("GrantedBook"));
            var library = Push("Library", Localization.Localize("library_upper", "LIBRARY"), Tone.Quiet, ShowTheLibrary, 400, 110, "book").Object;
            panel.earned.Parent!.Add(library);
            library.SiblingIndex = panel.earned.SiblingIndex + 1;
            // The popup's way on goes through the choice of the next book: goOn is handed to
            // OfferNext, not called here.
            panel.Farewell = goOn => ChapterBookLevelCompleteDisplay.OfferNext(popup, goOn);
        }
    }
}
