using static Game.Look;

namespace Game;

/// <summary>Sells one pack of coins for a short time.</summary>
public abstract class SalePopup : PackPopup
{
    const float Width = 880;

    readonly SceneObject coins = Shining("coins-hoard", 250);

    protected abstract PurchaseModel Pack { get; }
    protected abstract string Title { get; }

    /// <summary>What the same coins cost otherwise.</summary>
    protected abstract string Value { get; }

    /// <summary>By the server's clock.</summary>
    protected abstract DateTime End { get; }

    /// <summary>Why it is offered now, where the player should be told.</summary>
    protected virtual string Reason => "";

    protected override SceneObject View()
    {
        var pack = Pack;
        buy = Push<NetworkedButton>(pack.InternalId, pack.LocalPrice, Tone.Forward);
        buy.OnConnectionClick = isConnected => Buy(pack, isConnected, coins);
        buy.Object.Add(Gleam.View(56));
        return Card(Width,
            Heading(Title, 80, name: "title"),
            Reason.Length > 0 ? Paragraph(Reason, name: "reason") : null,
            coins,
            InRow(16, Icon("coin", 90), Heading(LocalNumbers.Show(pack.Credits), 110, Palette.DeepAccent, "amount")),
            Paragraph(string.Format(Localization.Localize("instead_of_x", "instead of {0}"), Value), name: "value"),
            Countdown.View(() => DateTimeCheat.FromServer(End), ended: TimeIsOver, format: Countdown.Clock),
            buy.Object,
            Closer(Close));
    }
}
