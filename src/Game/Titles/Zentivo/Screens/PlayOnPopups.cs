/*
 * Sends the player from the forest back to a level when nothing can be grown. The abstract base
 * builds the card with a play button and a closer, and the sealed classes supply the picture and
 * the words for each case.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>There is nothing to do in the forest but to play on.</summary>
public abstract class ZentivoPlayOnPopup(string icon, string title, string text) : Popup
{
    protected override SceneObject View() => Card(820, Icon(icon, 230), Heading(title, 74), Paragraph(text),
        Push("PlayOn", string.Format(Localization.Localize("level_upper_#", "LEVEL {0}"), App.Meta.PlayerLevel), Tone.Action, Play), Closer(Close));

    void Play()
    {
        // Only asks for the scene, without forcing it at once, so the popup still closes itself
        // afterwards.
        App.Meta.LoadScene(SceneType.Game, immediate: false);
        Close();
    }
}

public sealed class ZentivoNotEnoughAcornsPopup() : ZentivoPlayOnPopup("acorn", Localization.Localize("znv_more_acorns_upper", "MORE ACORNS!"),
    Localization.Localize("znv_more_acorns", "Play a level to find acorns for this tree."));

public sealed class ZentivoNoMoreForestPopup() : ZentivoPlayOnPopup("trophy", Localization.Localize("znv_all_grown_upper", "ALL GROWN!"),
    Localization.Localize("znv_all_grown", "All fifty forests stand. What a gardener you are!"));
