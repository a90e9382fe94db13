/*
 * Builds popups that list forests in a card and hand the one whose button is pressed to a
 * callback. The base popup takes its rows from Offered and asks Action for the words of each
 * button; the subclasses supply those words and, for revenge, one more row in front. Forests and
 * Chosen can be set only when the popup is created, and default to an empty list and a callback
 * that does nothing.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>Other forests to attack, one in each row.</summary>
public abstract class ForestChoicePopup(string title) : Popup
{
    const float Width = 920, RowHeight = 150, MostHeight = 980;

    public IReadOnlyList<UserForestProfile> Forests { get; init; } = [];
    public Action<UserForestProfile> Chosen { get; init; } = _ => { };

    protected virtual IEnumerable<UserForestProfile> Offered => Forests;

    /// <summary>What the button of a forest says; null for one that can't be attacked now.</summary>
    protected abstract string? Action(UserForestProfile forest);

    protected override SceneObject View()
    {
        // Taken once, so that the check for emptiness, the height and the rows go by the same
        // list.
        var forests = Offered.ToList();
        return Card(Width, Heading(title, 74), forests.Count > 0 ? List(forests) : Paragraph(Localization.Localize("znv_nobody", "Nobody is here yet.")), Closer(Close));
    }

    SceneObject List(List<UserForestProfile> forests)
    {
        var list = LongList<UserForestProfile>.View(RowHeight, () => new Row(this));
        // A row takes 150 and a gap of 18, with one more gap at the end: 3 forests give 522, while
        // 6 would give 1026 and are held at 980.
        list.Object.Size = new(Width - 2 * CardPadding, MathF.Min(MostHeight, forests.Count * (RowHeight + 18) + 18));
        list.Items = forests;
        return list.Object;
    }

    sealed class Row(ForestChoicePopup popup) : ListRow<UserForestProfile>
    {
        readonly Image face = Avatars.Member(0, 110);
        readonly Label name = Heading(size: 48, name: "name");
        PushButton choose = null!;

        protected override SceneObject View()
        {
            (name.IsRich, name.Wraps, name.Align) = (false, false, Align.Left);
            choose = Push("Choose", "", Tone.Forward, Choose, 270, 100);
            return new SceneObject("forest") { Field(), face.Object.At(76, 0, Anchors.Left), name.Object.Fill(150, 20, 310, 20), choose.Object.At(-160, 0, Anchors.Right) };
        }

        protected override void Show(UserForestProfile forest)
        {
            (face.Sprite, name.Text) = (Avatars.OfMember(forest.avatarId), forest.name);
            // Set both ways, so a row that is shown again for another forest doesn't keep the
            // state of the one before.
            choose.Object.Active = popup.Action(forest) is { };
            LabelOf(choose.Object).Text = popup.Action(forest) ?? "";
        }

        void Choose()
        {
            // The popup is told to close before the callback runs, so whatever that opens comes
            // afterwards.
            popup.Close();
            popup.Chosen(Item);
        }
    }
}

/// <summary>Whoever was in the player's forest, and the one that was offered first.</summary>
public sealed class ZentivoRevengePopup() : ForestChoicePopup(Localization.Localize("znv_revenge_upper", "REVENGE"))
{
    public required UserForestProfile RandomForest { get; init; }

    public static ZentivoRevengePopup Example() => new() { RandomForest = UserForestProfile.CreateDummyProfile(3, 0.3f, 0.9f), Forests = [UserForestProfile.CreateDummyProfile(3, 0.3f, 0.9f)] };

    protected override IEnumerable<UserForestProfile> Offered => Forests.Prepend(RandomForest);

    /// <summary>
    /// The random forest is matched first and says RANDOM even when it isn't offline or has no
    /// standing tree; the others need both.
    /// </summary>
    protected override string? Action(UserForestProfile forest) =>
        forest == RandomForest ? Localization.Localize("znv_random_upper", "RANDOM")
        : forest is { isOffline: true, StandingTrees: > 0 } ? Localization.Localize("znv_revenge_upper", "REVENGE")
        : null;
}

public sealed class ZentivoAttackFriendsPopup() : ForestChoicePopup(Localization.Localize("friends_upper", "FRIENDS"))
{
    protected override string? Action(UserForestProfile forest) => forest.StandingTrees > 0 ? Localization.Localize("znv_attack_upper", "ATTACK") : null;
}
