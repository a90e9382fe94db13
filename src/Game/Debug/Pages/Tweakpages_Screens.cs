namespace Game;

/// <summary>Opens any popup as it looks with example data, and any scene.</summary>
public sealed class Tweakpages_Screens : BrightmoorTweakpagesParent<Tweakpages_Screens>
{
    [Option(Group = "Scenes")]
    public void Lobby() => App.Meta.LoadScene(SceneType.Lobby, immediate: false);

    public void Game() => App.Meta.LoadScene(SceneType.Game, immediate: false);

    public void ReloadScene() => App.Meta.ReloadScene(fadeOut: false);

    [Option(Group = "Popups")]
    public void CloseAll() => Popups.CloseAll();

    /// <summary>As if the player had just arrived, and hadn't been shown anything for long.</summary>
    public void ShowWhatIsDue()
    {
        StartChain.Forget();
        (WindowManager.Instance ?? throw NotNow("nothing comes by itself here")).ShowAvailablePopups(false, nameof(ShowWhatIsDue));
        DebugPanel.Hide();
    }

    protected override IEnumerable<DebugOption> MoreOptions =>
        PopupExamples.Classes.Concat(PopupExamples.ScreenClasses).Select(type => new DebugOption(type.Name) { Label = DebugOption.Spaced(type.Name), Group = "Popups", Press = () => Open(type) });

    static void Open(Type type)
    {
        PopupExamples.Open(type);
        DebugPanel.Hide();
    }
}
