using SkiaSharp;

namespace Game;

/// <summary>Stands above everything and lets the player take along what a feature shares: text and link by clipboard or mail, the picture as a file.</summary>
public sealed partial class ShareSheet : Component
{
    public Image picture = null!;
    public Label text = null!, link = null!, copyCaption = null!, saveCaption = null!;
    public Button close = null!, copy = null!, mail = null!, save = null!;

    SharedContent content = new("", "");

    public static void Show(SharedContent content)
    {
        var sheet = Templates.Find("platform/ShareSheet")!.Create().GetAllBelow<ShareSheet>(includeInactive: true).First();
        sheet.Fill(content);
        Scenes.Kept.Add(sheet.Object.Root);
    }

    void Fill(SharedContent shared)
    {
        content = shared;
        (text.Text, link.Text) = (shared.Text, shared.Url);
        (text.Object.Active, link.Object.Active) = (shared.Text.Length > 0, shared.Url.Length > 0);
        picture.Sprite = File.Exists(shared.Picture) && SKImage.FromEncodedData(shared.Picture) is { } decoded ? new(decoded) : null;
        picture.Object.Active = save.Object.Parent!.Active = picture.Sprite != null;
    }

    protected override void OnCreated()
    {
        close.Clicked += Close;
        copy.Clicked += Copy;
        mail.Clicked += () => Browser.Open(content.Mail);
        save.Clicked += Save;
        DeviceKeypressManager.AddBackAction(Close);
    }

    protected override void OnDisabled()
    {
        DeviceKeypressManager.RemoveBackAction(Close);
        Object.Root.Destroy();
    }

    void Close() => Get<WindowTransitionTween>()!.TweenOffScreenAndDisable();

    void Copy()
    {
        Clipboard.Text = content.Message;
        copyCaption.Text = Localization.Localize("copied", "Copied!");
    }

    void Save()
    {
        var folder = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.Create);
        try
        {
            File.Copy(content.Picture, Path.Combine(folder, $"{App.Game} {DateTime.Now:yyyy-MM-dd HH.mm.ss}{Path.GetExtension(content.Picture)}"), overwrite: true);
            saveCaption.Text = Localization.Localize("saved_in_pictures", "In your pictures");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The picture can't be saved: {exception.Message}");
            saveCaption.Text = Localization.Localize("not_saved", "Not saved");
        }
    }
}
