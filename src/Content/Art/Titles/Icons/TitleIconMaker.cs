using SkiaSharp;

namespace Content.Art.Titles.Icons;

/// <summary>game/TITLE/icon.png for the titles that have a world of their own.</summary>
public sealed class TitleIconMaker : Maker
{
    const int Pixels = 256;

    public override void Make(Workspace workspace) => TitleIcons.All.Keys.AsParallel().ForAll(title =>
    {
        using var picture = Raster.Draw(Pixels, Pixels, canvas =>
        {
            canvas.Scale(Pixels / IconBox.Size);
            TitleIcons.Paint(canvas, title);
        });
        workspace.Write($"game/{title}/icon.png", picture.ToPng());
    });
}
