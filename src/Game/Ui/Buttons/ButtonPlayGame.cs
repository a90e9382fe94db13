/*
 * Takes the player into the normal levels and shows which level comes next. The click only adds
 * its own sound to what ButtonGotoScene does, and the text is set at the start and again whenever
 * the language notice arrives.
 */
namespace Game;

/// <summary>The way into the game, with the player's level on it.</summary>
public sealed class ButtonPlayGame : ButtonGotoScene
{
    const decimal LongestPlainLevel = 10000;

    /// <summary>The first text on the button, unless another is named.</summary>
    public Label? buttonLabel;

    /// <summary>
    /// The custom sound flag belongs with OnButtonClick below: without it the base would play the
    /// common click on top.
    /// </summary>
    public ButtonPlayGame() => (sceneIndex, returnsToNormal, useCustomSound) = (SceneType.Game, true, true);

    public override void OnButtonClick()
    {
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.SelectLevel);
        base.OnButtonClick();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // A label that was assigned beforehand wins over the search.
        buttonLabel ??= Object.GetBelow<Label>();
        ShowLevel();
        // The method is registered by its name, so it has to keep existing on this class although
        // nothing calls it directly.
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnLocalize));
    }

    void OnLocalize() => ShowLevel();

    /// <summary>
    /// Level 1 reads "PLAY", level 12 reads "LEVEL 12". Without a label nothing is worked out.
    /// </summary>
    void ShowLevel() => buttonLabel?.Text = App.Meta.PlayerLevel switch
    {
        1 => Localization.Localize("play_upper", "PLAY"),
        var level => string.Join(' ', Localization.Localize("level_upper", "LEVEL"), MetricSystem.Abbreviate(level, 2, false, false, LongestPlainLevel, false, false)),
    };
}
