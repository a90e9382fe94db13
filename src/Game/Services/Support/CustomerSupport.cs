using static Game.Look;

namespace Game;

/// <summary>The way to answers and to the help desk. Who has abused it doesn't find it any more.</summary>
public sealed class CustomerSupport : Feature
{
    public override bool IsOn => !App.Player.IsTroll;

    public override void AddTo(HelpMenuPopup popup) =>
        popup.Rows.Add(Push("Questions", Localization.Localize("questions_upper", "QUESTIONS"), Tone.Forward, HelpshiftPlugin.ShowFAQs, SettingsRow.Width, 130, "speech"));

    /// <summary>The answer to a message has come.</summary>
    public override string? Follow(DeeplinkPayload link)
    {
        if (link.HasHelpshift)
            GoOnInLobby(() => HelpshiftPlugin.ShowSupport());
        return null;
    }
}
