/*
 * Lays out the shared fixed buttons, followed by the open features, in rows on a card. A tapped
 * feature goes through Choose in the base class.
 */
using static Game.Look;

namespace Game;

/// <summary>The pause menu of titles with few features: round buttons, three to a row. What isn't open yet isn't there.</summary>
public sealed class InGameMenuPopup : MenuPopup
{
    const int MostInRow = 3;

    protected override SceneObject View()
    {
        var title = SceneDictator.IsInGameScene() ? Localization.Localize("paused_upper", "PAUSED") : Localization.Localize("menu_upper", "MENU");
        var features = Entrances.Where(entrance => entrance.IsOpen)
            .Select(entrance => Button(entrance.Name, entrance.Icon, entrance.Title, () => Choose(entrance), entrance.HasNews?.Invoke() == true, lines: 2));
        // Fixed buttons and features are chunked as one list, so three and two of them give rows
        // of 3 and 2.
        return Card(860,
            Heading(string.Format(App.getGameEcon.titleFormat, title)),
            InColumn(28, [.. FixedButtons().Concat(features).Chunk(MostInRow).Select(Row)]),
            Closer(Leave));
    }

    static SceneObject Row(SceneObject[] buttons)
    {
        var row = InRow(22, buttons);
        // Feature captions are two lines high and fixed ones a single line; aligned at the top,
        // their discs stay level in a mixed row.
        row.Get<Row>()!.Align = Align.Top;
        return row;
    }

    protected override MenuPopup Again() => new InGameMenuPopup();
}
