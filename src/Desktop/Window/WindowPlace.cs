using System.Text.Json;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Size and place of the window, kept from one run to the next.</summary>
readonly record struct WindowPlace(int X, int Y, int Width, int Height)
{
    const float PhoneShape = 9 / 16f;

    /// <summary>The kept one if it still lies on a display, else a phone that fits the main one.</summary>
    public static unsafe WindowPlace Find(string? file, (int Width, int Height)? size)
    {
        if (size is { } wanted)
            return Centred(wanted.Width, wanted.Height);
        try
        {
            var kept = JsonSerializer.Deserialize<WindowPlace>(OwnFiles.Read(file!));
            var middle = new SDL_Point { x = kept.X + kept.Width / 2, y = kept.Y + kept.Height / 2 };
            SDL_Rect bounds;
            if (SDL_GetDisplayBounds(SDL_GetDisplayForPoint(&middle), &bounds) && kept is { Width: > 0, Height: > 0 }
                && middle.x >= bounds.x && middle.x < bounds.x + bounds.w && middle.y >= bounds.y && middle.y < bounds.y + bounds.h)
                return kept;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            // The first run, or a damaged file: the window opens at its usual place.
        }

        SDL_Rect usable;
        var height = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &usable) ? (int)(usable.h * 0.88f) : 960;
        return Centred((int)(height * PhoneShape), height);
    }

    public void Keep(string file)
    {
        try
        {
            OwnFiles.Write(file, JsonSerializer.SerializeToUtf8Bytes(this));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The window's place can't be kept: {exception.Message}");
        }
    }

    static WindowPlace Centred(int width, int height) => new((int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED, width, height);
}
