using static Game.Look;

namespace Game;

/// <summary>Asks for the payment, as the platform's store would.</summary>
public sealed class PaymentSheet : Popup
{
    public required string Price;

    /// <summary>Called before the sheet closes; without it the player has cancelled.</summary>
    public required Action Paid;

    public override IWindowFamily? Family => SystemWindowManager.Ready;

    public static PaymentSheet Example() => new() { Price = "$9.99", Paid = () => { } };

    protected override SceneObject View() => Card(820,
        Icon("card", 170),
        Heading(Price, 110, name: "price"),
        Paragraph(Localization.Localize("test_store_explanation", "This is a test store: no real money moves.")),
        Choices(32,
            Push("Cancel", Localization.Localize("cancel_upper", "CANCEL"), Tone.Quiet, Close, 330, 136),
            Push("Pay", Localization.Localize("pay_upper", "PAY"), Tone.Forward, Pay, 330, 136)));

    void Pay()
    {
        Paid();
        Close();
    }
}
