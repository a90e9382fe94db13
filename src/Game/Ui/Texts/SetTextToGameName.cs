namespace Game;

/// <summary>Writes the title's display name on its label.</summary>
public sealed class SetTextToGameName : Component
{
    protected override void OnStarted() => Get<Label>()?.Text = App.Configuration.appConfig.gameName;
}
