using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Makes the game's templates and scenes known as soon as any of its code runs.</summary>
static class Views
{
#pragma warning disable CA2255 // A library may do this too: it costs nothing before the first look-up.
    [ModuleInitializer]
    internal static void Register() => Templates.AddFrom(typeof(Views).Assembly);
#pragma warning restore CA2255
}
