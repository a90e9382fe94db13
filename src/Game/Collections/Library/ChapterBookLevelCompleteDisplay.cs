/*
 * Builds what a level's end shows of the chapter book. Progress draws a meter for each chapter,
 * the cover of the waiting book and the number of levels left. OfferNext lays a card of books over
 * the place of the finished book's panel; the first tap stores the choice in the library and,
 * after a short celebration, calls goOn. Neither keeps state between calls: levels come from the
 * player and ChapterBookLogic, books from TheLibraryLogic.
 */
using static Game.Look;

namespace Game;

/// <summary>At a level's end: the way through the chapter book to the book that waits there. At the book's end it is given, and the next one chosen.</summary>
static class ChapterBookLevelCompleteDisplay
{
    const float SegmentsWidth = 520, SegmentHeight = 46, FadeSeconds = 0.3f;
    const int ShakesEvery = 5, MostSegments = 12;

    /// <summary>A bar for each chapter, with the reward behind the last.</summary>
    public static SceneObject Progress(BookInfo reward)
    {
        // The player's level already points to the next one, so the level just finished is one
        // less. Measuring the bars by it lets a chapter's last level show a full bar instead of
        // the empty start of the next chapter.
        var finished = App.Player.level - 1;
        var (count, current, length) = (ChapterBookLogic.GetChaptersPerBook(finished), ChapterBookLogic.GetCurrentChapter(finished), ChapterBookLogic.GetLevelsPerChapter(finished));
        var bars = new SceneObject("ChapterBookProgress") { new Row { Spacing = 8, Align = Align.Center } };
        // Takes the row's spacing of 8 off each bar: 5 chapters give 520 / 5 - 8 = 96. The clamp
        // prevents a division by zero, and more than 12 chapters get no further bars.
        var width = SegmentsWidth / Math.Clamp(count, 1, MostSegments) - 8;
        for (var chapter = 1; chapter <= Math.Min(count, MostSegments); chapter++)
        {
            // The cast keeps the fraction: level 3 of 10 gives 0.3, where whole numbers would give
            // 0. Level 10 of 10 gives 1 and so the check sign.
            var share = chapter < current ? 1 : chapter > current ? 0 : ChapterBookLogic.GetLevelWithinChapter(finished) / (float)length;
            var bar = Meter.View("chapter", width, SegmentHeight);
            bar.Share = share;
            if (share >= 1)
                bar.Object.Add(Icon("check-sign", 38));
            else
                bar.Text = ChapterBook.Numeral(chapter);
            bars.Add(bar);
        }
        var book = LibraryBookDisplay.Cover(reward, 92);
        // If the book's first level is 21, the cover beckons at player levels 22, 27, 32 and so
        // on.
        if ((App.Player.level - 1 - ChapterBookLogic.GetFirstLevelOfBook(-1)) % ShakesEvery == 0)
            book.Add(new Beckoning());
        bars.Add(book);
        // The level about to be played counts as left: with 10 levels in the chapter and the
        // player in the 4th, 10 + 1 - 4 = 7.
        var left = ChapterBookLogic.GetLevelsPerChapter(-1) + 1 - ChapterBookLogic.GetLevelWithinChapter(-1);
        var text = ChapterManager.ChapterComplete ? null
            : Paragraph(left > 1
                ? string.Format(Localization.Localize("x_levels_until_next_reward", "{0} levels until next reward!"), left)
                : string.Format(Localization.Localize("x_level_until_next_reward", "{0} level until next reward!"), left), 42).Object;
        return InColumn(0, bars, text);
    }

    /// <summary>In place of the panel of the finished book; a choice leads on.</summary>
    public static void OfferNext(LevelCompletePopup popup, Action goOn)
    {
        var library = TheLibraryLogic.Instance!;
        var choices = new SceneObject("choices") { new Row { Spacing = 36 } };
        // Shared by all the covers. Further taps in the 0.8 seconds before goOn are ignored, so
        // one book is stored and goOn is called once.
        var isChosen = false;
        foreach (var (index, book) in TheLibraryLogic.GetBookChoices(-1).Index())
        {
            var cover = LibraryBookDisplay.Cover(book, 236);
            cover.Add(new SceneObject("face") { new Shape { Fill = SkiaSharp.SKColors.Transparent } }.Fill());
            cover.Add(new PushButton { Clicked = () => Choose(book, cover) });
            cover.Add(new ButtonSound());
            var progress = Paragraph($"{BookBinding.Of(book.Collection).Name} {library.ProgressOf(book.Collection)}", 32);
            progress.Object.Size = new(250, 90);
            choices.Add(InColumn(18, cover.Named($"Choice{index + 1}"), progress.Object));
        }
        // Hidden, not removed, because its parent is needed below to hold the card.
        popup.chapterClearPopup.Object.Active = false;
        var card = Card(960,
            Heading(Localization.Localize("choose_next_book_upper", "CHOOSE YOUR NEXT BOOK"), 66),
            Paragraph(Localization.Localize("choose_next_book", "It is yours when you finish the next chapter book.")),
            choices);
        var group = new OpacityGroup { Alpha = 0 };
        card.Add(group);
        popup.chapterClearPopup.Object.Parent!.Add(card);
        group.FadeTo(1, FadeSeconds);

        void Choose(BookInfo book, SceneObject cover)
        {
            if (isChosen)
                return;
            isChosen = true;
            library.Choose(book);
            ParticleEffects.StarBurst.PlayOn(cover);
            cover.PunchScale(0.15f, 0.5f);
            popup.After(0.8f, goOn);
        }
    }
}
