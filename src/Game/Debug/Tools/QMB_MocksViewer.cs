/*
 * Shows a half-transparent image on a canvas of the debug depth: View builds the objects, SetImage
 * chooses the picture and the slider sets its opacity.
 */
using SkiaSharp;

namespace Game;

/// <summary>Lays a picture of the design over the screen, to compare the two.</summary>
public sealed class QMB_MocksViewer : Singleton<QMB_MocksViewer>
{
    readonly Image currentMock = new() { Fit = ImageFit.Contain, Touchable = false, Color = SKColors.White.Fade(0.5f) };

    internal static SceneObject View()
    {
        var viewer = new QMB_MocksViewer();
        // The picture starts inactive, as there is no sprite until SetImage brings one.
        return new SceneObject("Mock") { new Canvas { Order = Depth.Debug }, viewer, new SceneObject("picture") { Active = false, Content = { viewer.currentMock } }.Fill() }.Fill();
    }

    /// <summary>
    /// Alpha is kept in whole steps from 0 to 255, so this can differ slightly from the value set.
    /// </summary>
    public float Opacity => currentMock.Color.Alpha / 255f;

    public void OnOpacitySliderChanged(float value) => currentMock.Color = SKColors.White.Fade(Math.Clamp(value, 0, 1));

    public void SetImage(Sprite? image)
    {
        currentMock.Sprite = image;
        currentMock.Object.Active = image != null;
    }

    public Sprite? GetImage() => currentMock.Sprite;
}
