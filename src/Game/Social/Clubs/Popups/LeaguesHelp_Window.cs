/*
 * Explains clubs in five lines, each an icon beside a text. The season's figures are written into
 * the text and not taken from the rules: 15 clubs, 2 rise, 4 fall. The rows of
 * LeaguesRewards_Window say the same, so change both together, and the translations with them.
 */
using static Game.Look;

namespace Game;

/// <summary>How clubs work.</summary>
public sealed class LeaguesHelp_Window : Popup
{
    protected override SceneObject View() => Card(920,
        Heading(Localization.Localize("clubs_upper", "CLUBS")),
        Line(GoldenCurrencyName.Icon, string.Format(Localization.Localize("club_help_points", "All {0} that you win are also points for your club."), App.Meta.GetGoldenCurrencyName())),
        Line("trophy", Localization.Localize("club_help_season", "Each week 15 clubs play against each other. The first 2 rise, the last 4 fall, and every member gets coins.")),
        Line("growth", Localization.Localize("club_help_multiplier", "Coins raise the multiplier of your club's points until the season ends.")),
        Line("home", Localization.Localize("club_help_level", "Coins given to the club raise its level: then there is room for more members.")),
        Line("robot", Localization.Localize("club_help_own", "Clubs and members with this sign belong to the game itself, so that nobody plays alone.")),
        Ok(Close));

    static SceneObject Line(string icon, string text)
    {
        var words = Paragraph(text, 42);
        (words.Align, words.Balances) = (Align.Left, false);
        // The fixed width makes all texts start and wrap at the same place.
        words.Object.Width = 660;
        return InRow(28, Icon(icon, 92).Object, words.Object);
    }
}
