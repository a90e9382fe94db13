/*
 * Builds and drives the row that sets a chapter's plain coins beside one bonus. View creates the
 * row switched off and fills the group's fields, so it has to run before the other methods.
 * ChapterClearPopup calls Hide while it sets itself up, Show if there is a bonus, and Reveal once
 * motion begins.
 */
using static Game.Look;

namespace Game;

/// <summary>A chapter's coins and an event's bonus beside each other. Who doesn't take part sees the bonus paled, and learns more with a tap on it.</summary>
public sealed class ChapterBonusGroup : Component
{
    const float Step = 0.5f, Coin = 84, Pale = 0.5f;

    public Label regularAmount = null!, bonusAmount = null!, title = null!;
    public Image icon = null!;
    public SceneObject regularCoin = null!, bonusCoin = null!, bonus = null!;
    public Button bonusButton = null!;

    /// <summary>In the order in which they appear.</summary>
    public SceneObject[] appearingOrder = [];

    public static SceneObject View(ChapterBonusGroup group)
    {
        var regular = Reward("regular", "coin", out group.regularCoin, out group.regularAmount);
        group.bonus = Reward("bonus", "coin", out group.bonusCoin, out group.bonusAmount);
        group.icon = group.bonusCoin.Get<Image>()!;
        group.bonus.Add((group.title = Pill("", 28, name: "title")).Object.At(0, 14, Anchors.Top));
        // Has to come right after the title is added, as it takes the last child. Being ignored
        // keeps the pill out of the Row, so it stays at the top edge.
        group.bonus.Children[^1].Add(new LayoutItem { Ignored = true });
        group.bonus.Add(group.bonusButton = new PushButton());
        group.bonus.Add(new ButtonSound());
        var plus = Heading("+", 84, Palette.DeepAccent);
        group.appearingOrder = [regular, plus.Object, group.bonus];
        return new SceneObject("Bonus") { Active = false, Content = { group, new Row { Spacing = 18 }, regular, plus, group.bonus } };
    }

    static SceneObject Reward(string name, string icon, out SceneObject coin, out Label amount)
    {
        coin = Icon(icon, Coin).Object;
        amount = Heading(size: 64, color: Palette.DeepAccent, name: "amount");
        return new SceneObject(name) { Field(), new Row { Spacing = 12, Padding = new(34, 26) }, coin, amount };
    }

    public void Show(decimal regular, ChapterBonus added)
    {
        icon.Sprite = Resources.Sprite("icons/" + added.Icon);
        title.Text = Localization.Localize(added.Key, added.Text);
        (regularAmount.Text, bonusAmount.Text) = (LocalNumbers.Show(regular), LocalNumbers.Show(added.Reward));
        // Only the saturation changes here, not the alpha, so Show can run again on a visible row
        // when the player joins the feature.
        bonus.GetOrAdd<OpacityGroup>().Saturation = added.IsEarned ? 1 : Pale;
        Object.Active = true;
    }

    public void Hide()
    {
        // Transparent parts are what Reveal starts from: without this there would be nothing to
        // fade in.
        Object.Active = false;
        foreach (var part in appearingOrder)
            part.GetOrAdd<OpacityGroup>().Alpha = 0;
    }

    /// <summary>One after the other; the bonus shakes when it stands.</summary>
    public void Reveal()
    {
        for (var i = 0; i < appearingOrder.Length; i++)
            appearingOrder[i].FadeTo(1, Step).After(i * Step);
        // Three parts begin at 0, 0.5 and 1 s, so the shake comes at 1.5 s, as the bonus's own
        // fade ends.
        After(appearingOrder.Length * Step, () => bonus.ShakeRotation(6, 0.8f));
    }
}
