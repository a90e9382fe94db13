/*
 * Keeps the player waiting behind a ring and a text: the view has no button and HearsBackKey is
 * false, so nothing in here closes it.
 */
using static Game.Look;

namespace Game;

/// <summary>A request is on its way. Its sender closes it.</summary>
public sealed class Wait_Window : Popup
{
    public required string Text;

    public override bool HearsBackKey => false;

    public static Wait_Window Example() => new() { Text = "Joining Club.\nPlease Wait..." };

    protected override SceneObject View()
    {
        var ring = new SceneObject("ring") { new WaitingRing { Color = Palette.Accent } };
        ring.Size = new(130);
        return Card(720, ring, Paragraph(Text).Object);
    }
}
