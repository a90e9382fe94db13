/*
 * Lays out one line of the standings once in View and fills it in Show for the player it is given.
 * The long list in the leaderboard popup creates these rows and relies on their fixed height.
 */
using static Game.Look;

namespace Game;

/// <summary>One participant; a small robot marks the game's own.</summary>
sealed class LeaderboardRow : ListRow<LeaderboardPlayerInfo>
{
    public const float RowHeight = 120;

    readonly Shape face = Field(36);
    readonly Label rank = Heading(size: 46, name: "rank"), name = Heading(size: 42, name: "name"), apples = Heading(size: 42, name: "apples");
    readonly Image avatar = Avatars.Member(0, 92), robot = Icon("robot", 44);

    /// <summary>
    /// Rich text and wrapping are off for the name: it is foreign text of any length and has a
    /// single line between the picture and the apples.
    /// </summary>
    protected override SceneObject View()
    {
        (name.IsRich, name.Wraps, name.Align) = (false, false, Align.Left);
        return new SceneObject("player")
        {
            face, rank.Object.At(62, 0, Anchors.Left), avatar.Object.At(164, 0, Anchors.Left), robot.Object.At(200, -28, Anchors.Left),
            name.Object.Fill(240, 0, 220, 0), apples.Object.At(-124, 0, Anchors.Right), Icon(Currency.Golden.Icon, 56).Object.At(-44, 0, Anchors.Right),
        };
    }

    protected override void Show(LeaderboardPlayerInfo player)
    {
        // Each part is set in both cases, outline and robot included, so that nothing remains of a
        // player shown here before.
        face.Outline = player.IsPlayer ? new(7, Palette.Accent) : null;
        (rank.Text, name.Text, apples.Text) = ($"{player.Rank}", player.Name, ClashBoard.Short(player.Apples));
        avatar.Sprite = player.IsPlayer ? Avatars.Mine : Avatars.OfMember(player.Avatar);
        robot.Object.Active = player.IsOwn;
    }
}
