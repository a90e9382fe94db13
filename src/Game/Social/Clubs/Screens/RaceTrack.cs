/*
 * Draws clubs as emblems along a bar, placed by their final points. View builds the bar with two
 * hidden zones and an empty layer for racers; each Show empties that layer, fills it anew and
 * resizes the zones. PlaceOf gives the share of the way from last to best, which both the racers
 * and the zone widths are measured by. The list must be ordered best first and hold at least one
 * club.
 */
using static Game.Look;

namespace Game;

/// <summary>The clubs of a group between the fewest points at the left and the most at the right. Who stands in the green end rises, who in the red one falls.</summary>
sealed class RaceTrack : Component
{
    const float Width = 890, Height = 150, Racer = 92, Closest = 58;
    /// <summary>
    /// Ranks counted from 1, so the clubs at the zones' edges have the indexes 1 and 11.
    /// </summary>
    const int LastToRise = 2, FirstToFall = 12;

    /// <summary>
    /// Insets of 46 at both ends make places 0 and 1 fall half a racer inside the bar.
    /// </summary>
    readonly SceneObject racers = new SceneObject("racers").Fill(Racer / 2, 0, Racer / 2);
    readonly SceneObject rising = Zone("rising", Palette.Green), falling = Zone("falling", Tone.Danger.Edge);

    public static RaceTrack View()
    {
        var track = new RaceTrack();
        var view = new SceneObject("RaceTrack") { track, new Shape { Fill = Palette.Mist, Radius = 50 }, track.falling, track.rising, track.racers };
        view.Size = new(Width, Height);
        return track;
    }

    /// <param name="clubs">The best first.</param>
    public void Show(IReadOnlyList<Guild> clubs, Guild mine)
    {
        racers.DestroyChildren();
        var shown = new List<float>();
        // The player's own is always seen, and in front.
        foreach (var (index, club) in clubs.Index().OrderByDescending(racer => racer.Item.ServerId == mine.ServerId))
        {
            var place = PlaceOf(club, clubs);
            // Places span 890 - 92 = 798, so a club nearer than 58 / 798, about 0.07, to one
            // already shown is left out. Its rank number is skipped with it.
            if (shown.Exists(other => MathF.Abs(other - place) * (Width - Racer) < Closest))
                continue;
            shown.Add(place);
            RacerOf(club, index + 1, club.ServerId == mine.ServerId, place).MoveTo(racers, index: 0);
        }
        // Tiers count downwards to the highest. The zone needs a third club and points for the
        // second one, or else it is hidden.
        Mark(rising, mine.tier > GuildTiers.Highest && clubs.Count > LastToRise && clubs[LastToRise - 1].LeaguePointsFinal > 0 ? 1 - PlaceOf(clubs[LastToRise - 1], clubs) : null, Anchors.Right);
        Mark(falling, mine.tier < GuildTiers.Lowest && clubs.Count >= FirstToFall && clubs[FirstToFall - 1].LeaguePointsFinal > 0 ? PlaceOf(clubs[FirstToFall - 1], clubs) : null, Anchors.Left);
    }

    /// <summary>0 at the left end, 1 at the right.</summary>
    internal static float PlaceOf(Guild club, IReadOnlyList<Guild> clubs)
    {
        var (best, last) = (clubs[0].LeaguePointsFinal, clubs[^1].LeaguePointsFinal);
        // With equal points there is no span to divide by, and all clubs stand at 0.
        return best == last ? 0 : (float)Math.Clamp((club.LeaguePointsFinal - last) / (best - last), 0, 1);
    }

    static SceneObject RacerOf(Guild club, int rank, bool isMine, float place)
    {
        var size = isMine ? Racer * 1.2f : Racer * 0.86f;
        var racer = new SceneObject("racer");
        racer.Size = new(size);
        racer.Add(Avatars.Club(club.AvatarId, size));
        var number = Pill(rank.ToString(), isMine ? 34 : 30, 0.8f, "rank");
        racer.Add(number.Object.At(0, 2, Anchors.Bottom));
        racer.At(0, 6, new Anchors(new(place, 0.5f), new(place, 0.5f)));
        return racer;
    }

    static void Mark(SceneObject zone, float? share, Anchors side)
    {
        zone.Active = share != null;
        if (share is not { } part)
            return;
        zone.Anchors = side;
        zone.Pivot = new(side == Anchors.Left ? 0 : 1, 0.5f);
        zone.Position = default;
        // Reaches 8 past the centre of the club at the edge: a share of 0.25 gives 46 + 0.25 * 798
        // + 8 = 253.5.
        zone.Size = new(Racer / 2 + part * (Width - Racer) + 8, Height);
    }

    static SceneObject Zone(string name, SkiaSharp.SKColor color) => new(name) { Active = false, Content = { new Shape { Fill = color.Fade(0.3f), Radius = 50, Touchable = false } } };
}
