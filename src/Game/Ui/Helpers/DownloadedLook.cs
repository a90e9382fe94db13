namespace Game;

public enum UIType { Sprite = 0, Texture = 1, Font = 2 }

/// <summary>Gives its object a picture or font from downloaded content, then removes itself.</summary>
public sealed class DownloadedLook : Component
{
    UIType toOverride;
    string bundleName = "", assetName = "";

    public DownloadedLook Setup(UIType uiToOverride, string bundleName, string assetName)
    {
        (toOverride, this.bundleName, this.assetName) = (uiToOverride, bundleName, assetName);
        return this;
    }

    protected override void OnCreated()
    {
        // First: an absent bundle ends this hook with a failure.
        Destroy();
        if (toOverride == UIType.Font)
        {
            if (Get<Label>() is { } label && ResourceLoader.Instance.GetFontFromBundle(bundleName, assetName) is { } font)
                label.Font = font;
        }
        else if (Get<Image>() is { } image && ResourceLoader.Instance.GetSpriteFromBundle(bundleName, assetName) is { } sprite)
            image.Sprite = sprite;
    }
}
