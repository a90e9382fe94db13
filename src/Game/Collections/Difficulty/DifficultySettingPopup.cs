/*
 * Offers the two difficulties side by side and marks the one in force. View builds both through
 * Choice, which records each one's frame and button in choices. Show then sets outline, button
 * state and label from the manager's mode; OnCreated calls it first, and Choose again after each
 * change.
 */
using static Game.Look;

namespace Game;

/// <summary>Normal or challenging levels. A tap applies at once.</summary>
public sealed class DifficultySettingPopup : Popup
{
    const float Width = 900, HalfWidth = 380;

    public required DifficultySettingManager Setting;

    /// <summary>
    /// Filled by Choice while View runs, so Show has to come after it; before that it would loop
    /// over nothing.
    /// </summary>
    readonly List<(DifficultyMode Mode, Shape Face, PushButton Button)> choices = [];

    /// <summary>
    /// Where the feature is absent, a new manager with the default setting stands in, so Normal is
    /// marked.
    /// </summary>
    public static DifficultySettingPopup Example() => new() { Setting = DifficultySettingManager.Instance ?? new() };

    protected override SceneObject View() => Card(Width,
        Heading(Localization.Localize("difficulty_upper", "DIFFICULTY"), 84),
        InRow(34,
            Choice(DifficultyMode.Normal, "leaf", "normal_upper", "NORMAL", "difficulty_normal_explanation", "Words that everybody knows."),
            Choice(DifficultyMode.Challenging, "muscle", "challenging_upper", "CHALLENGING", "difficulty_challenging_explanation", "Rarer words, cheaper hints, more golden apples.")),
        Paragraph(Localization.Localize("difficulty_from_next_level", "Counts from the next level on."), 38),
        Closer(Close));

    protected override void OnCreated() => Show();

    SceneObject Choice(DifficultyMode mode, string icon, string titleKey, string title, string textKey, string text)
    {
        var face = Field();
        // The label is empty because Show writes it.
        var button = Push(mode.ToString(), "", Tone.Forward, () => Choose(mode), HalfWidth - 50, 110);
        choices.Add((mode, face, button));
        var words = Paragraph(Localization.Localize(textKey, text), 38);
        words.Object.Size = new(HalfWidth - 60, 190);
        var choice = new SceneObject(mode + "Choice") { face, new Column { Spacing = 20, Padding = new(25, 36), Align = Align.Center }, Icon(icon, 170), Heading(Localization.Localize(titleKey, title), 48), words, button };
        choice.Width = HalfWidth;
        return choice;
    }

    void Choose(DifficultyMode mode)
    {
        // Without this check, choosing the present mode again would still move the starting level:
        // chosen at level 40 it is 41, and a second choice at 60 would put it off to 61.
        if (mode == Setting.Mode)
            return;
        Setting.Choose(mode);
        Show();
    }

    void Show()
    {
        foreach (var (mode, face, button) in choices)
        {
            var isChosen = mode == Setting.Mode;
            face.Outline = isChosen ? new(8, Palette.Green) : null;
            button.Interactable = !isChosen;
            LabelOf(button.Object).Text = isChosen ? Localization.Localize("selected_upper", "SELECTED") : Localization.Localize("tap_to_select_upper", "TAP TO SELECT");
        }
    }
}
