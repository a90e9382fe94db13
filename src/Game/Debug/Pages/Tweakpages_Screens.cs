using SkiaSharp;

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

    /// <summary>Each with the time when the player met it last.</summary>
    public string Requests => string.Join(", ", StartChain.Requests.Select(request => $"{request.Step} {request.Asked:s}"));

    /// <summary>The file of a design's picture, which then lies over the screen.</summary>
    [Option("Picture", Group = "Design")]
    public string Mock
    {
        get;
        set
        {
            var picture = value.Length > 0 ? SKImage.FromEncodedData(value) ?? throw NotNow($"{value} is no picture") : null;
            QMB_MocksViewer.Instance?.SetImage(picture == null ? null : new(picture));
            field = value;
        }
    } = "";

    [Option("Opacity")]
    public float MockOpacity
    {
        get => QMB_MocksViewer.Instance?.Opacity ?? 0;
        set => QMB_MocksViewer.Instance?.OnOpacitySliderChanged(value);
    }

    protected override IEnumerable<DebugOption> MoreOptions =>
        PopupExamples.Classes.Concat(PopupExamples.ScreenClasses).Select(type => new DebugOption(type.Name) { Label = DebugOption.Spaced(type.Name), Group = "Popups", Press = () => Open(type) });

    static void Open(Type type)
    {
        PopupExamples.Open(type);
        DebugPanel.Hide();
    }
}
