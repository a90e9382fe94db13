/*
 * Adds a request to the start popups that opens the letter if the player's level suffices and the
 * stored vote is still "None"; any answer, even a refusal, ends the asking.
 */
namespace Game;

/// <summary>Asks each player once which story mode they would like.</summary>
public sealed class StoryModeVote : Feature
{
    const string None = "None";

    public override bool IsOn => App.Meta.StoryModeSupported();

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.StoryVote, StartKind.Request, _ => Ask())];

    static void Ask()
    {
        if (GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, App.getGameEcon.storyPopupLevel) && App.Player.Properties.story_mode_vote == None)
            Popups.Open(new StoryModePopup());
    }
}
