/*
 * Reveals the books of a pack that has been paid for. View gives each book a slot with two covers,
 * a blank one and the real one, which starts inactive. Reveal schedules a shake and a turn for
 * each slot, and Show swaps the covers and raises the running score. The same button then becomes
 * Collect, which leads back to the shop. No book is granted here, since BuyBookPack has done so
 * before.
 */
using static Game.Look;

namespace Game;

/// <summary>The books of a pack are the player's already: here they show their faces, one by one.</summary>
public sealed class TheLibraryAcquireBookPackPopup : Popup
{
    /// <summary>
    /// Book 0 shakes at 0 s and turns at 0.75 s, book 1 at 1.45 s and 2.2 s; with five books the
    /// button comes back at 7.25 s. BookSeconds has to exceed ShakeSeconds + PunchSeconds, 1.25 s,
    /// for one book to settle before the next moves.
    /// </summary>
    const float CoverWidth = 236, ShakeSeconds = 0.75f, BookSeconds = 1.45f, PunchSeconds = 0.5f;

    public required IReadOnlyList<BookInfo> Books;

    readonly List<SceneObject> slots = [];
    readonly Label addedScore = Heading(size: 72, color: Palette.DeepAccent, name: "addedScore");
    PushButton reveal = null!;
    int added;

    public static TheLibraryAcquireBookPackPopup Example() => new() { Books = BookList.BookInfosList.Take(TheLibraryLogic.BookPackBookCount).ToList() };

    public override bool HearsBackKey => false;

    protected override SceneObject View()
    {
        foreach (var book in Books)
        {
            var slot = new SceneObject("slot") { LibraryBookDisplay.Cover(null, CoverWidth).Named("hidden"), LibraryBookDisplay.Cover(book, CoverWidth).Named("contents") };
            slot.Size = new(CoverWidth, CoverWidth * LibraryBookDisplay.Ratio);
            slot.Find("contents")!.Active = false;
            slots.Add(slot);
        }
        reveal = Push("Reveal", Localization.Localize("reveal_upper", "REVEAL"), Tone.Action, Reveal);
        addedScore.Text = " ";
        return Card(980,
            Heading(Localization.Localize("book_pack_upper", "BOOK PACK")),
            InRow(40, [.. slots.Take(3)]),
            InRow(40, [.. slots.Skip(3)]),
            InRow(16, Icon("trophy", 80).Object, addedScore.Object),
            reveal);
    }

    void Reveal()
    {
        // Off until the last book has turned, since a second press would schedule it all again and
        // count the values twice.
        reveal.Interactable = false;
        for (var i = 0; i < slots.Count; i++)
        {
            // The loop has one i for all its closures, so without this copy the delayed actions
            // would find it at slots.Count, past the end.
            var index = i;
            After(i * BookSeconds, () => slots[index].ShakeRotation(5, ShakeSeconds, fade: false));
            After(i * BookSeconds + ShakeSeconds, () => Show(index));
        }
        After(slots.Count * BookSeconds, () =>
        {
            LabelOf(reveal.Object).Text = Localization.Localize("collect_upper", "COLLECT");
            reveal.Object.Name = "Collect";
            reveal.Interactable = true;
            reveal.Clicked = Collect;
        });
    }

    void Show(int index)
    {
        slots[index].Find("hidden")!.Active = false;
        slots[index].Find("contents")!.Active = true;
        slots[index].PunchScale(0.1f, PunchSeconds);
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ExtraWordFound);
        if (Books[index].Rarity == BookRarity.SuperRare)
            ParticleEffects.StarBurst.PlayOn(slots[index]);
        // The sum is raised within the text: books worth 25 and then 100 show +25 and +125.
        // Bonuses for complete sets aren't part of it.
        addedScore.Text = $"+{LocalNumbers.Show(added += TheLibraryLogic.BookEcon[Books[index].Rarity].LibraryValue)}";
    }

    void Collect()
    {
        Popups.OpenNext(new TheLibraryAcquireBooksPopup());
        Close();
    }
}
