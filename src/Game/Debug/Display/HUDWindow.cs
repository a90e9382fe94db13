/*
 * A full-screen text window with a title and buttons to copy and close. SetupHUD opens it with a
 * function, and OnFrame calls that function for fresh text until CloseWindow drops it. The stored
 * function is thus what tells an open window from a closed one.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>Shows a text that is asked for again in every frame.</summary>
public sealed class HUDWindow : Singleton<HUDWindow>
{
    const float Edge = 40, Top = 180;

    public SceneObject uiobject = null!;
    public Label nfo = null!, title = null!;
    public Button copyButton = null!;

    /// <summary>
    /// Null while nothing is shown. It runs in every frame, so it should be cheap and have no side
    /// effects.
    /// </summary>
    Func<string>? callback;

    internal static SceneObject View()
    {
        var window = new HUDWindow { title = Heading("", 54, SKColors.White, "title"), nfo = Paragraph("", 32, SKColors.White, "text") };
        (window.nfo.Align, window.nfo.Balances, window.nfo.Padding) = (Align.TopLeft, false, new(Edge, 12, Edge, 60));
        (window.title.Size, window.title.MaxSize, window.title.MaxLines) = (0, 54, 1);
        var copy = window.copyButton = Disc("copy", "copy", 44);
        copy.Object.Find("copy")!.Get<Image>()!.Color = Palette.Ink;
        window.uiobject = new SceneObject("text window")
        {
            new Image { Color = Palette.Deep.Fade(0.96f) },
            window.title.Object,
            copy.Object.At(Edge + 44, -76, Anchors.TopLeft),
            Closer(window.CloseWindow).Object.At(-Edge - 44, -76, Anchors.TopRight),
            new SceneObject("scroll") { new ScrollView(), window.nfo }.Fill(0, Top, 0, 0),
        }.Fill();
        window.title.Object.Anchors = Anchors.StretchTop;
        // Narrower than the screen by 300, which leaves room for the round buttons on both sides.
        window.title.Object.SizeDelta = new(-300, 90);
        window.title.Object.Position = new(0, -76);
        return new SceneObject("HUDWindow") { new Canvas { Order = Depth.Debug }, window, window.uiobject }.Fill();
    }

    public static void SetupHUD(string name, Func<string>? callbackfunc)
    {
        // Without a window or a function nothing changes, and a text already open stays.
        if (Instance is not { } window || callbackfunc == null)
            return;
        window.uiobject.Active = true;
        window.title.Text = name;
        window.callback = callbackfunc;
    }

    public void CloseWindow()
    {
        // Dropped along with the text, or the next frame could fill it in again.
        callback = null;
        nfo.Text = "";
        uiobject.Active = false;
    }

    /// <summary>
    /// Copies what is on the screen, with tabs already turned into spaces.
    /// </summary>
    public void OnCopyButtonClicked() => ClipboardHelper.clipBoard = nfo.Text;

    protected override void OnStarted()
    {
        copyButton.Clicked = OnCopyButtonClicked;
        // SetupHUD may have been called before the start; then the window must stay open.
        if (callback == null)
            uiobject.Active = false;
    }

    protected override void OnFrame()
    {
        if (callback != null)
            nfo.Text = callback().Replace("\t", "    ");
    }
}
