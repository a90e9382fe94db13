/*
 * Asks the server to reset the current player's invites; without an ApiRequester nothing is sent.
 */
namespace Game;

public sealed class Tweakpages_Resets : BrightmoorTweakpagesParent<Tweakpages_Resets>
{
    const int TimeOut = 10;

    [Option(Group = "Friend Inviter")]
    public void ResetInvites() => App.ApiRequester?.DoPost($"/api/word/resets/{App.Player.id}/recruits", null, null, TimeOut);
}
