namespace Game;

/// <summary>Pauses that a touch anywhere ends: who has seen enough goes on.</summary>
public static class Patience
{
    public static Wait Until(double time) => Wait.For(() => Clock.Now >= time || Pointer.WasPressed);
}
