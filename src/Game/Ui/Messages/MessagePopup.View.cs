/*
 * Builds the popup's objects and stores them in its fields, which the rest of the class fills with
 * texts and callbacks. The buttons start without text and in one tone. Arrange gives them width
 * and tone by how many are active, so it has to run after their visibility is set.
 */
using static Game.Look;

namespace Game;

public partial class MessagePopup
{
    const float Width = 880, SingleButton = 480, Gap = 32;

    [Template("ui/MessagePopup")]
    static SceneObject View(MessagePopup popup)
    {
        popup.response_buttons = [Push("first", "", Tone.Forward, height: 136), Push("second", "", Tone.Forward, height: 136)];
        popup.response_buttons_text = [.. popup.response_buttons.Select(button => LabelOf(button.Object))];
        popup.close_button = Closer();
        popup.reward = new();
        var buttons = new SceneObject("buttons") { new Row { Spacing = Gap, Padding = new(0, 14, 0, 0) } };
        foreach (var button in popup.response_buttons)
            buttons.Add(button);

        var view = Popup(popup, Width,
            (popup.title = Heading(size: 74, name: "title")).Object,
            MessageReward.View(popup.reward),
            (popup.message = Paragraph(name: "message")).Object,
            buttons);
        view.Find("card")!.AtCorner(popup.close_button);
        return view;
    }

    /// <summary>One answer stands alone in the middle. Of two, the first passes and the second goes on.</summary>
    void Arrange()
    {
        var shown = response_buttons.Where(button => button.Object.Active).ToList();
        foreach (var button in shown)
        {
            // Two buttons share what the padding on both sides and one gap of 32 leave of the 880.
            button.Object.Width = shown.Count > 1 ? (Width - 2 * CardPadding - Gap) / 2 : SingleButton;
            button.Object.Paint(shown.Count > 1 && button == shown[0] ? Tone.Quiet : Tone.Forward);
        }
        // The parent is the row; without any button it is hidden as well.
        response_buttons[0].Object.Parent!.Active = shown.Count > 0;
    }
}
