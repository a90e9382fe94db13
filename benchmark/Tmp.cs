/*
 * Measures how far each pet of the catalogue reaches from its origin in two motions: it draws a
 * pose every 0.1 of time, scans the pixels and keeps the furthest on each side. Pets beyond the
 * limits get a line of their own, and each motion ends with the maxima over all pets.
 */
using Animals; using SkiaSharp;
namespace Benchmark;
static class Tmp
{
    public static void Run()
    {
        foreach (var (name, motion, len) in new (string, Func<float, PetPose>, float)[] { ("idle", PetMotion.Idle, 4), ("joy", PetMotion.Joy, 1.1f) })
        {
        float L = 0, R = 0, T = 0, B = 0;
        foreach (var pet in PetCatalogue.All)
        {
            float l = 0, r = 0, t = 0, b = 0;
            for (var time = 0f; time < len; time += 0.1f)
            {
                using var s = SKSurface.Create(new SKImageInfo(400, 400));
                s.Canvas.Translate(200, 300); s.Canvas.Scale(0.5f);
                PetDrawing.Draw(s.Canvas, pet, motion(time));
                using var p = s.PeekPixels(); var px = p.GetPixelSpan<uint>();
                // The top byte is alpha, and 4 or less counts as empty. Taking off the shift gives
                // places from the origin: index 80100 is column 100, row 200, so x and y are both
                // -100.
                for (int i = 0; i < px.Length; i++) if (px[i] >> 24 > 4) { float x = i % 400 - 200, y = i / 400 - 300; l = Math.Max(l, -x); r = Math.Max(r, x); t = Math.Max(t, -y); b = Math.Max(b, y); }
            }
            if (l > 62 || r > 62 || t > 110) Console.WriteLine($"{name} {pet.Name}: left {l / 100:0.00} right {r / 100:0.00} top {t / 100:0.00} below {b / 100:0.00}");
            L = Math.Max(L, l); R = Math.Max(R, r); T = Math.Max(T, t); B = Math.Max(B, b);
        }
        Console.WriteLine($"{name}: {L / 100} {R / 100} {T / 100} {B / 100}");
        }
    }
}
