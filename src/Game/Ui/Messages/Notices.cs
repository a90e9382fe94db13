using System.Collections;

namespace Game;

/// <summary>
/// What the game tells by itself during a level comes one thing after another: when no popup and no other notice is open, and never while the player works
/// against a clock. What can't be told before the level is over isn't told.
/// </summary>
public static class Notices
{
    const float Delay = 0.6f, ReadSeconds = 3.8f;

    static double latest = double.NegativeInfinity;

    static bool AreRead => Clock.Now - latest is < 0 or >= ReadSeconds && !Popups.AreShown && WindowFamilies.FlyoutInFront?.CurrentWindow == null && Scenes.Find<DynamicToolTip>() == null;

    static bool IsPlayerFree => !Pointer.IsPressed && !Features.Any(feature => feature.HasClock || feature.HoldsEye || feature.IsTelling);

    /// <summary>Says it between the board and the wheel, until the next word begins.</summary>
    public static void Tell(string text)
    {
        if (GameplayMessage.instance is { } line)
            InTurn(line, () => line.ShowMessage(text, isNotice: true));
    }

    /// <param name="subject">What it is about. When that is gone, there is nothing to tell.</param>
    public static void InTurn(Component subject, Action show)
    {
        subject.StartRoutine(Show());

        IEnumerator Show()
        {
            yield return Wait.Seconds(Delay);
            yield return Wait.For(() => AreRead && IsPlayerFree);
            if (LevelFlow.IsOver)
                yield break;
            latest = Clock.Now;
            show();
        }
    }
}
