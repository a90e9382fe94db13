/*
 * Paints the effect and drifting textures in parallel, one canvas each, so their paint actions
 * must not share changing state.
 */
namespace Content.Art;

/// <summary>The pictures below textures/ and particles/.</summary>
public sealed class TextureMaker : Maker
{
    public override void Make(Workspace workspace) => Effects.All.Concat(Drifting.All).AsParallel().ForAll(texture =>
    {
        using var picture = Raster.Draw(texture.Width, texture.Height, texture.Paint);
        workspace.Write($"{texture.Path}.png", picture.ToPng());
    });
}
