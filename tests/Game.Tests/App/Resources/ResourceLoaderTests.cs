/*
 * Checks that `ResourceLoader` names a missing bundle in its error and returns a cached asset by
 * bundle, name and type.
 */
namespace Game.Tests;

public sealed class ResourceLoaderTests : GameWorld
{
    [Fact]
    public void An_asset_is_kept_for_good_and_an_absent_bundle_is_named()
    {
        var loader = ResourceLoader.Instance;
        var failure = Assert.Throws<InvalidOperationException>(() => loader.GetSpriteFromBundle("pets", "cat"));
        Assert.Equal("ResourceLoader.Sprite cat not loaded because pets hasn't loaded either.", failure.Message);

        var font = new Engine.Font("Nunito");
        loader.PutAssetInCache("pets", "cat", font);
        Assert.Same(font, loader.GetFontFromBundle("pets", "cat"));
        // The same request threw before; now it gives null, and not the font kept under that name.
        Assert.Null(loader.GetSpriteFromBundle("pets", "cat"));
    }
}
