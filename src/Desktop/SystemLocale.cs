using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The player's language and region from the system's settings. Where the environment tells them, it is left to that.</summary>
static unsafe class SystemLocale
{
    public static string? Find()
    {
        if (OperatingSystem.IsLinux())
            return null;
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null)
            return null;
        var locale = count > 0 ? Read(locales[0]) : null;
        SDL_free(locales);
        return locale;
    }

    static string? Read(SDL.SDL_Locale* locale)
    {
        var (language, country) = (Marshal.PtrToStringUTF8((nint)locale->language), Marshal.PtrToStringUTF8((nint)locale->country));
        return country == null ? language : $"{language}-{country}";
    }
}
