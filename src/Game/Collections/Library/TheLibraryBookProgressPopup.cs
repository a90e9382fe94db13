/*
 * Lists the levels of one chapter and lets the player change chapter or play the present level.
 * View makes the frame with an empty strip and list; OnStarted then calls Show, which fills both,
 * and the strip's buttons call Show again with another chapter. Each Cell compares its level with
 * App.Player.level to choose between word, button and lock. Its button runs Play, which closes the
 * popup and goes to the game.
 */
using static Game.Look;

namespace Game;

/// <summary>The levels of a chapter: finished ones with their word, the one to play now, and those to come.</summary>
public sealed class TheLibraryBookProgressPopup : Popup
{
    const float Width = 980, Inside = Width - 2 * CardPadding, CellHeight = 150, ListHeight = 820;

    public required ChapterBook Book;
    public required int Chapter;

    LongList<int> levels = null!;
    SceneObject strip = null!;

    public static TheLibraryBookProgressPopup Example() => new() { Book = ChapterBook.Of(ChapterBookLogic.GetCurrentBook(-1)), Chapter = ChapterBookLogic.GetCurrentChapter(-1) };

    protected override SceneObject View()
    {
        levels = LongList<int>.View(CellHeight, () => new Cell(Play), columns: 2);
        strip = new SceneObject("strip");
        strip.Size = new(600, 110);
        return Card(Width,
            InRow(36, LibraryBookDisplay.Cover(Book.Reward, 150), InColumn(16, Heading(string.Format(Localization.Localize("book_#", "Book {0}"), Book.Number), 64).Object, strip)),
            levels.OnCard(Inside, ListHeight, ListHeight * 0.64f),
            Closer(Close)).WithWidth(wide: Width + Inside);
    }

    protected override void OnStarted() => Show(Chapter);

    void Show(int chapter)
    {
        Chapter = chapter;
        // The lit chapter is settled when the strip is built, so the strip is made anew for each
        // choice.
        strip.DestroyChildren();
        strip.Add(TheLibraryBookProgressDisplay.View(Book, 600, Show, chapter));
        // Indexes from 0 within the chapter become the level numbers that run on through the
        // books, which is what Cell compares with the player's level.
        levels.Items = [.. Enumerable.Range(0, ChapterBookLogic.GetLevelsPerChapter(Book.Number, chapter)).Select(index => ChapterBookLogic.GetCumulativeLevelFromBookAndChapter(Book.Number, chapter, index))];
    }

    /// <summary>The player's level, from wherever this was opened.</summary>
    void Play()
    {
        // Cleared before Close, so that a handler set by the opener doesn't run on the way to the
        // game.
        Closed = null;
        Close();
        // If a normal game is already the scene, leaving the feature screen is enough to be back
        // in it; otherwise the present mode is ended and the scene loaded.
        var isThere = SceneDictator.IsInGameScene() && PlayMode.IsNormal;
        if (isThere)
        {
            FeatureScreens.Current?.Leave();
            return;
        }
        PlayMode.End();
        AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.game_chaptersmenu_play_button;
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    sealed class Cell(Action play) : ListRow<int>
    {
        static readonly string[] unknown = ["???", "????", "?????", "??????", "???????"];

        Label name = null!, word = null!;
        SceneObject done = null!, locked = null!;
        PushButton button = null!;

        protected override SceneObject View()
        {
            (name, word) = (Paragraph(size: 34, name: "level"), Heading(size: 46, name: "word"));
            (word.Wraps, word.Object.Size) = (false, new(330, 60));
            button = Push("PlayLevel", Localization.Localize("play_upper", "PLAY"), Tone.Forward, play, 250, 84);
            return new SceneObject("level")
            {
                Field(34),
                name.Object.At(0, 38), word.Object.At(0, -24), button.Object.At(0, -24),
                (done = Icon("check-sign", 54).Object).At(-44, -40, Anchors.TopRight),
                (locked = Icon("lock", 54).Object).At(-44, -40, Anchors.TopRight),
            };
        }

        protected override void Show(int level)
        {
            // Negative for a finished level, zero for the one to play, positive for those to come.
            var place = level.CompareTo(App.Player.level);
            name.Text = string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), level);
            // The real word shows only for finished levels below MaxPredefinedLevels. GetGameLevel
            // counts from 0, so level 12 asks for 11. Otherwise the level picks the question
            // marks, 12 % 5 = 2 giving five of them, so that a level looks the same each time its
            // row is shown.
            word.Text = place < 0 && level < ChapterManager.MaxPredefinedLevels && ChapterManager.Instance.GetGameLevel(level - 1) is { } known
                ? known.word.Replace("|", "") : unknown[level % unknown.Length];
            // Word and button share one place in the row, so exactly one of them is active.
            word.Object.Active = place != 0;
            button.Object.Active = place == 0;
            done.Active = place < 0;
            locked.Active = place > 0;
        }
    }
}
