namespace Game;

public sealed class Tweakpages_Invites : FeaturePage<Tweakpages_Invites, InviteManager>
{
    /// <summary>Friends who came by the player's link, have got far enough and weren't paid for yet.</summary>
    [Option(Group = "Invites")] public int FriendsToPayFor { get => Feature.FriendsToPayFor; set => Feature.FriendsToPayFor = Math.Max(0, value); }
}
