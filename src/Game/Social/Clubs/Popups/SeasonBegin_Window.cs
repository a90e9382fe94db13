/*
 * Plays the change of tier as a short sequence. View builds the labels with the tier that was
 * played; OnStarted waits for Look, names a rise or fall, waits for Banner and then replaces the
 * tier with Next.
 */
using static Game.Look;

namespace Game;

/// <summary>A new season: the tier of the last one turns into that of the next.</summary>
public sealed class SeasonBegin_Window : Popup
{
    const float Look = 1.25f, Banner = 0.5f;

    public required SeasonResult Season;

    readonly Label tier = Heading(size: 96, name: "tier"), change = Heading(size: 60, name: "change");

    public static SeasonBegin_Window Example() => new() { Season = SeasonResult.Example() };

    /// <summary>
    /// Tiers count downwards, so a rise subtracts: from tier 3, promoted gives 2, demoted gives 4,
    /// and neither leaves 3.
    /// </summary>
    int Next => Season.LastTier - (Season.Promoted ? 1 : 0) + (Season.Demoted ? 1 : 0);

    protected override SceneObject View()
    {
        (tier.Text, change.Text) = (GuildTiers.NameOf(Season.LastTier), " ");
        return Card(900,
            Shining("trophy", 240),
            Heading(Localization.Localize("new_season_upper", "NEW SEASON"), 70),
            tier, change,
            Ok(Close));
    }

    protected override void OnStarted() => After(Look, () =>
    {
        // With neither, the line keeps its blank, but the second step still runs and punches the
        // same tier.
        if (Season.Promoted || Season.Demoted)
        {
            (change.Text, change.Color) = Season.Promoted ? (Localization.Localize("promoted_upper", "PROMOTED!"), Palette.Green) : (Localization.Localize("demoted_upper", "DEMOTED"), Tone.Danger.Edge);
            change.Object.PunchScale(0.3f, 0.4f);
        }
        After(Banner, () =>
        {
            tier.Text = GuildTiers.NameOf(Next);
            tier.Object.PunchScale(0.2f, 0.4f);
        });
    });
}
