/*
 * Builds one card, flies it to its place and turns it over. View comes first, then Deal once the
 * card has been positioned. A tap only reports to Picked; the owner answers it by calling Close
 * and RevealMe on its cards.
 */
using System.Collections;
using Game;
using static Game.Look;
using static Game.Palette;

namespace Quizmoor;

/// <summary>A card out of the trunk, face down. The one that is picked multiplies what the quiz brings.</summary>
public sealed class QuizmoorPickerGameButton : Component
{
    /// <summary>For trying it out: the cards lie face up.</summary>
    public const string DisplayKey = "DisplayCardValue";

    const float TurnSeconds = 0.3f, FlightSeconds = 0.3f, Pale = 0.55f;

    public required int Multiplier;
    public required Action<QuizmoorPickerGameButton> Picked;

    readonly Label worth = Heading(name: "worth");
    Shape face = null!;
    SceneObject front = null!, back = null!;

    public SceneObject View(string name, float width)
    {
        face = CardFan.Face(width, new(Hex("#A83CB8"), Hex("#5A1A78")));
        worth.Text = $"x{Multiplier}";
        (worth.MaxSize, worth.Wraps) = (width * 0.5f, false);
        worth.Object.Size = new(width * 0.8f, width * 0.6f);
        front = new SceneObject("front") { Active = false, Content = { worth } }.Fill();
        back = new SceneObject("back") { Icon("star", width * 0.5f) }.Fill();
        var card = new SceneObject(name) { this, new PushButton { Clicked = () => Picked(this) }, face, back, front };
        card.Size = new(width, width * CardFan.Height);
        // Takes both a company device and the stored switch; back stays active behind the front.
        if (CompanyDevices.CompanyDevice() && SecretPreferences.GetBool(DisplayKey))
            front.Active = true;
        return card;
    }

    /// <summary>Flies out of the trunk to its place.</summary>
    public void Deal(Vector2 from, float delay)
    {
        // Read before the next line moves the card to the start of its flight, or the goal would
        // be lost.
        var place = Object.Position;
        Object.ScreenPosition = from;
        var group = Object.GetOrAdd<OpacityGroup>();
        group.Alpha = 0;
        group.FadeTo(1, FlightSeconds / 2).After(delay);
        Object.MoveTo(place, FlightSeconds).Ease(Ease.OutBack).After(delay);
    }

    /// <summary>It keeps its colour.</summary>
    public void Close() => Object.GetOrAdd<OpacityGroup>().Interactable = false;

    /// <summary>
    /// The routine is returned so that a caller can wait for the end of the turn, as
    /// QuizmoorLevelComplete does for the picked card.
    /// </summary>
    public Routine RevealMe(bool selected) => StartRoutine(Turn(selected));

    IEnumerator Turn(bool selected)
    {
        // Narrows the card to no width, so that the sides are swapped while nothing of it can be
        // seen; then it widens again.
        Object.ScaleTo(new Vector2(0, 1), TurnSeconds);
        yield return Wait.Seconds(TurnSeconds);
        (front.Active, back.Active) = (true, false);
        face.Fill = CardFan.Paper;
        Object.GetOrAdd<OpacityGroup>().Alpha = selected ? 1 : Pale;
        Object.ScaleTo(selected ? 1.12f : 1, TurnSeconds).Ease(Ease.OutBack);
        yield return Wait.Seconds(TurnSeconds);
    }
}
