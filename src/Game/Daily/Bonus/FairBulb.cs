namespace Game;

/// <summary>A bulb on the games of a fair. Two neighbours glow by turns.</summary>
static class FairBulb
{
    const float Size = 30, Seconds = 0.35f, Dim = 0.35f;

    /// <param name="index">Its place in the row.</param>
    public static SceneObject View(int index)
    {
        var bulb = new SceneObject("bulb") { new Shape { Fill = Palette.Gold, IsOval = true, Outline = new(4, Palette.Cream) }, new OpacityGroup() };
        bulb.Size = new(Size);
        new Sequence().Wait(index % 2 * Seconds).Append(bulb.FadeTo(Dim, Seconds)).Append(bulb.FadeTo(1, Seconds)).Wait((1 - index % 2) * Seconds).Loop().On(bulb);
        return bulb;
    }
}
