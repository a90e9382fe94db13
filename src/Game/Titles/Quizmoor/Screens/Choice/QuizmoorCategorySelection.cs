/*
 * Lets the player choose the category of the next quiz, or ask for other offers. View makes a
 * poster for each offer, and OnStarted either opens them at once or has them revealed first.
 * During a reveal everything waits for the last poster to land, and then ShowReady unlocks posters
 * and reroll together. Each choice closes the popup and goes to the controller, which carries on
 * from there.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The evening's posters: three sub-categories to choose from. New ones are revealed by turning through others.</summary>
public sealed class QuizmoorCategorySelection : StagePopup, IPlayable
{
    const float Width = 1000, SignHeight = 300, PosterGap = 26;

    public required List<QuizmoorCategorySelectionInfo> Offers;

    /// <summary>The player hasn't seen them yet.</summary>
    public bool Reveals;

    readonly Label header = Caption(size: 50, name: "Header");
    QuizmoorCategoryButton[] posters = [];
    PushButton reroll = null!;

    public static QuizmoorCategorySelection Example() => new() { Offers = [new("Animals"), new("Food"), new("Baseball")] };

    protected override SceneObject View()
    {
        // The script names count from 1, in the order of the offers, and the posters also take
        // their colours from them.
        posters = [.. Offers.Index().Select(offer => new QuizmoorCategoryButton { Offer = offer.Item, ScriptName = $"Category{offer.Index + 1}", Chosen = () => PlayCategory(offer.Item) })];
        reroll = Push("Reroll", Localization.Localize("other_categories_upper", "OTHERS"), Tone.Calm, OnReroll, 560, 116, "shuffle").WithPrice(Currency.Gems, QuizmoorEcon.Current.categoryRerollCost);
        var (offers, below) = (InColumn(44, header, InRow(PosterGap, [.. posters.Select(poster => (SceneObject?)poster.View())])), InColumn(34, Banner(), EventStrip.View()));
        var (upper, lower) = (InColumn(44, Sign()), InColumn(34));
        // On a wide screen the posters and the reroll button share the lower half, and the banner
        // joins the sign. On a narrow one the posters go to the sign's half, and the banner to the
        // reroll button.
        offers.Arrange(isWide =>
        {
            offers.MoveTo(isWide ? lower : upper);
            reroll.Object.MoveTo(lower);
            below.MoveTo(isWide ? upper : lower);
        });
        return Halves(upper, lower, lowerShare: 0.36f);
    }

    static SceneObject Sign()
    {
        var length = string.Format(Localization.Localize("#_questions", "{0} Questions"), QuizmoorEcon.GetQuizLength());
        return Theatre.Marquee(string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Meta.PlayerLevel), Width - 160, SignHeight - 60, new(24) { Runs = true }, length);
    }

    /// <summary>What has just opened can be played at once; otherwise it says when the next one opens.</summary>
    SceneObject? Banner()
    {
        var level = App.Meta.PlayerLevel;
        var open = QuizmoorDataParser.Instance.getAvailableSubCategories().Values.SelectMany(names => names).ToHashSet();
        // A fresh category opens at exactly the player's level, is available, and isn't on a
        // poster already. At level 5 one with UnlockLevel 5 gets a button; if there is none, the
        // pill names the lowest level above 5. Level 1 shows neither, and neither does a player
        // for whom nothing is left to open.
        if (level > 1 && SubCategory.All.FirstOrDefault(one => one.UnlockLevel == level && open.Contains(one.Name) && !Offers.Exists(offer => offer.categoryName == one.Name)) is { } fresh)
            return Push("NewCategory", string.Format(Localization.Localize("new_#_upper", "NEW: {0}"), fresh.Name.ToUpperInvariant()), Tone.Forward, () => PlayCategory(new(fresh.Name)), 760, 116, fresh.Icon);
        return SubCategory.All.Where(one => one.UnlockLevel > level).MinBy(one => one.UnlockLevel) is { } next && level > 1
            ? Pill(string.Format(Localization.Localize("next_category_level_#", "Next category: Level {0}"), next.UnlockLevel), 42) : null;
    }

    protected override void OnStarted()
    {
        if (!Reveals)
        {
            ShowReady();
            return;
        }
        header.Text = Localization.Localize("quiz_drawing", "What will it be tonight?");
        // Locked until all have landed. NextMove also reads this as the sign that a poster can be
        // tapped.
        reroll.Interactable = false;
        // Each value is a group of names. Poster i turns through group i, starting over when there
        // are fewer groups than posters.
        var categories = QuizmoorDataParser.Instance.getAvailableSubCategories().Values.ToArray();
        // The posters may turn for different times, so the callbacks count down and only the last
        // to land unlocks the screen.
        var turning = posters.Length;
        for (var i = 0; i < posters.Length; i++)
            posters[i].Reveal(categories[i % categories.Length], () =>
            {
                if (--turning == 0)
                    ShowReady();
            });
    }

    void ShowReady()
    {
        header.Text = Localization.Localize("choose_category", "Tap to choose a Category!");
        reroll.Interactable = true;
        foreach (var poster in posters)
            poster.Open();
    }

    bool IPlayable.IsOpen => !IsClosing;
    IEnumerable<string> IPlayable.NextMove(bool wins) => reroll.Interactable ? [$"tap {posters[0].ScriptName}"] : [];

    void PlayCategory(QuizmoorCategorySelectionInfo offer)
    {
        // While the popup closes, a second tap must not choose another category.
        if (IsClosing)
            return;
        AudioController.Sounds?.PlayGameSpecificSound("QuizmoorCategorySelected", 0);
        Close();
        QuizmoorGameController.instance!.OnCategorySelected(offer);
    }

    void OnReroll()
    {
        Close();
        // The names now on show go along, so that the controller knows what the player has turned
        // down.
        QuizmoorGameController.instance!.RerollCategory(Offers.Select(offer => offer.categoryName));
    }
}
