/*
 * Fills a scene with 60 rounded tiles that change colour under the pointer, whatever scene name is
 * asked for.
 */
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>A board of tiles that answer to the pointer: stands in until the game does.</summary>
sealed class Sampler : IGame
{
    public string Title => "Sampler";

    public void Start(string dataFolder)
    {
        Scenes.Source = _ => scene =>
        {
            for (var i = 0; i < 60; i++)
            {
                // Six columns, ten rows, 160 apart, which leaves gaps of 20. Tile 7 is in column 1
                // and row 1, at -240, 540; the integer division must come before the
                // multiplication.
                var tile = new SceneObject($"tile{i}") { Position = new(i % 6 * 160 - 400, 700 - i / 6 * 160), Size = new(140, 140) };
                tile.Add(new Square());
                scene.Add(tile);
            }
        };
        Scenes.Load("sampler");
    }

    sealed class Square : Graphic, IPointerEnter, IPointerClick, IDrag
    {
        static readonly SKPaint paint = new() { IsAntialias = true };

        protected override void Draw(SKCanvas canvas, SKRect bounds)
        {
            // The tiles share one paint, so the colour is set anew before drawing.
            paint.Color = Color;
            canvas.DrawRoundRect(bounds, 24, 24, paint);
        }

        public void OnPointerEnter(PointerEvent e) => Color = e.IsDragging ? SKColors.Orange : Color;
        public void OnPointerClick(PointerEvent e) => Color = SKColors.SkyBlue;
        public void OnDrag(PointerEvent e) { }
    }
}
