using System.Collections;
using System.Text;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Size and place of the window, kept from one run to the next.</summary>
/// <param name="Density">Pixels to a unit of the size.</param>
readonly record struct WindowPlace(int X, int Y, int Width, int Height, float Density = 1)
{
    const float PhoneShape = 9 / 16f, PartOfDisplay = 0.88f;
    const int UsualHeight = 960, Longest = 1 << 16;

    public static WindowPlace Centred(int width, int height) => new((int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED, width, height);

    /// <summary>The kept one, wherever it lies. Null in the first run, or when its file is damaged.</summary>
    public static WindowPlace? Read(string file)
    {
        try
        {
            if (OwnFiles.Read(file) is { } bytes && Json.Read(Encoding.UTF8.GetString(bytes)) is IDictionary kept
                && (kept["X"], kept["Y"], kept["Width"], kept["Height"]) is (long x, long y, long and > 0 and < Longest and var width, long and > 0 and < Longest and var height))
                return new((int)x, (int)y, (int)width, (int)height, kept["Density"] switch { long whole and > 0 => whole, double part and > 0 => (float)part, _ => 1 });
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The window opens at its usual place.
        }
        return null;
    }

    /// <summary>The kept one if it still lies on a display, else a phone that fits the main one.</summary>
    public static unsafe WindowPlace Choose(WindowPlace? kept)
    {
        SDL_Rect bounds;
        if (kept is { } place)
        {
            var middle = new SDL_Point { x = place.X + place.Width / 2, y = place.Y + place.Height / 2 };
            if (SDL_GetDisplayBounds(SDL_GetDisplayForPoint(&middle), &bounds)
                && middle.x >= bounds.x && middle.x < bounds.x + bounds.w && middle.y >= bounds.y && middle.y < bounds.y + bounds.h)
                return place;
        }
        return Phone(SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &bounds) ? (int)(bounds.h * PartOfDisplay) : UsualHeight);
    }

    /// <summary>What <see cref="Choose"/> will most likely say, before the displays are known.</summary>
    public static WindowPlace Expect(WindowPlace? kept) => kept ?? Phone(UsualHeight);

    public void Keep(string file)
    {
        try
        {
            var values = new Dictionary<string, object> { ["X"] = X, ["Y"] = Y, ["Width"] = Width, ["Height"] = Height, ["Density"] = Density };
            OwnFiles.Write(file, Encoding.UTF8.GetBytes(Json.Write(values)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The window's place can't be kept: {exception.Message}");
        }
    }

    static WindowPlace Phone(int height) => Centred((int)(height * PhoneShape), height);
}
