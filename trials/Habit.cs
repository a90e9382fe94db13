namespace Trials;

/// <summary>How a player plays.</summary>
/// <param name="Visits">On each day.</param>
/// <param name="Levels">In each visit.</param>
/// <param name="Begins">At this level.</param>
/// <param name="Accepts">Does what it is asked for; others close everything.</param>
/// <param name="PaysOn">On this day it buys something in the store.</param>
public sealed record Habit(string Name, int Visits, int Levels, int Begins = 1, bool Accepts = false, int PaysOn = 0)
{
    public static readonly Habit[] All =
    [
        new("closer", 1, 3),
        new("friend", 5, 2, Accepts: true),
        new("buyer", 1, 6, Begins: 20, PaysOn: 3),
        new("veteran", 1, 3, Begins: 130),
        new("addict", 2, 15, Accepts: true),
    ];
}
