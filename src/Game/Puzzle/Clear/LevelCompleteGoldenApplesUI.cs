/*
 * Shows up to two golden bonuses side by side, one for the difficulty and one for a pet. View
 * builds both groups hidden, and Show later reveals those that apply and fills in their amounts.
 * The difficulty group also carries a button that hands its press to the LevelCompletePopup.
 */
using static Game.Look;

namespace Game;

/// <summary>The golden currency that the level's difficulty and a pet have added, and the way to choose another difficulty.</summary>
public sealed class LevelCompleteGoldenApplesUI : Component
{
    public LevelCompletePopup levelCompletePopup = null!;
    public SceneObject goldenApplesGroup_difficulty = null!, goldenApplesGroup_pets = null!;
    public Label goldenApplesBonus_difficulty = null!, goldenApplesBonus_pets = null!;
    public Button difficultySettingButton = null!;

    public static LevelCompleteGoldenApplesUI View(LevelCompletePopup popup)
    {
        var golden = new LevelCompleteGoldenApplesUI { levelCompletePopup = popup, difficultySettingButton = Disc("Difficulty", "muscle", 48) };
        golden.goldenApplesGroup_difficulty = Bonus("difficulty", out golden.goldenApplesBonus_difficulty);
        golden.goldenApplesGroup_difficulty.Add(golden.difficultySettingButton);
        golden.goldenApplesGroup_pets = Bonus("pets", out golden.goldenApplesBonus_pets);
        golden.goldenApplesGroup_pets.Add(Icon("paw", 60));
        // The new object needs no variable: it holds the component, and callers reach it through
        // that.
        _ = new SceneObject("GoldenApples") { golden, new Row { Spacing = 40 }, golden.goldenApplesGroup_difficulty, golden.goldenApplesGroup_pets };
        return golden;
    }

    /// <summary>
    /// Starts inactive, so a bonus stays out of sight until Show finds a reason for it. The label
    /// comes back separately because Show writes the amount into it.
    /// </summary>
    static SceneObject Bonus(string name, out Label amount)
    {
        amount = Caption(size: 60, name: "amount");
        return new SceneObject(name) { Active = false, Content = { Plate(), new Row { Spacing = 14, Padding = new(34, 12) }, Icon(GoldenCurrencyName.Icon, 76), amount } };
    }

    /// <summary>
    /// Each half stands alone: if its manager or a fitting pet is missing, that group stays as it
    /// was, which is hidden after View.
    /// </summary>
    public void Show()
    {
        if (DifficultySettingManager.Instance != null && DifficultySettingManagerGameplay.Instance is { } difficulty)
        {
            goldenApplesGroup_difficulty.Active = difficulty.ShouldShowGoldenApplesBonus;
            goldenApplesBonus_difficulty.Text = $"+{difficulty.GoldenApplesAward}";
            // The button gets its action only here, so it does nothing before Show has run with
            // both difficulty managers present.
            difficultySettingButton.Clicked = levelCompletePopup.OnClick_DifficultySettingButton;
        }
        if (PetsManager.Instance != null && PetsManager.GetPetWithPassiveAbility(PetsPassiveAbility.INCREASE_GOLDEN_APPLES_FROM_STREAKS) is { } pet)
        {
            // Having the pet isn't enough, it must be active too. The amount is written either
            // way.
            goldenApplesGroup_pets.Active = pet.IsActive();
            goldenApplesBonus_pets.Text = $"+{pet.CachedValueModifier}";
        }
    }
}
