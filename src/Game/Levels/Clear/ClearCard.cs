using static Game.Look;

namespace Game;

/// <summary>The card that both ends share: the crest over its edge, then what there is to say.</summary>
static class ClearCard
{
    const float Width = 860, CrestRoom = 165;

    /// <summary>Returns the card, for what stands below.</summary>
    public static SceneObject View(Component panel, Crest crest, params ReadOnlySpan<Component?> content)
    {
        var card = Box("card", Width);
        card.Add(CardFace());
        card.Add(new Landing());
        card.Add(new Column { Spacing = 40, Padding = new(CardPadding, CrestRoom, CardPadding, 70), Align = Align.Center });
        foreach (var part in content)
            if (part != null)
                card.Add(part.Object);
        card.Add(Crest.View(crest));
        _ = new SceneObject(panel.GetType().Name) { panel, card }.Fill();
        return card;
    }
}
