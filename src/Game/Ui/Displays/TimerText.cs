/*
 * Shows a number of seconds as text and moves it by one each second in a routine. Run starts Tick
 * unless it is already running; SetTime and AddTime change value and text at once, whether it runs
 * or not. Only a countdown ends by itself and calls onCountDownComplete.
 */
using System.Collections;

namespace Game;

/// <summary>Counts seconds up or down in the text of its object.</summary>
public class TimerText : Component
{
    public bool countUp = true, runOnStart, showHour, showMinute = true, showSecond = true;

    /// <summary>A second after 00:00 was shown.</summary>
    public Action? onCountDownComplete;

    Routine? ticking;

    /// <summary>In seconds.</summary>
    public int timeValue { get; private set; }

    public bool isRunning => ticking is { IsOver: false };

    public void Run()
    {
        if (Object.IsActive && !isRunning)
            ticking = StartRoutine(Tick());
    }

    public void Stop() => ticking?.Stop();

    public void SetTime(int value)
    {
        timeValue = Math.Max(0, value);
        UpdateText();
    }

    public void AddTime(int value)
    {
        timeValue += value;
        UpdateText();
    }

    public virtual void UpdateText()
    {
        var time = TimeSpan.FromSeconds(timeValue);
        // showSecond matters only when hours and minutes are both on.
        Object.SetText(!showHour || !showMinute ? $"{time.Minutes:D2}:{time.Seconds:D2}"
            : showSecond ? $"{time.Hours:D2}:{time.Minutes:D2}:{time.Seconds:D2}"
            : $"{time.Hours:D2}:{time.Minutes:D2}");
    }

    protected override void OnStarted()
    {
        UpdateText();
        if (runOnStart)
            Run();
    }

    IEnumerator Tick()
    {
        while (true)
        {
            UpdateText();
            yield return Wait.Seconds(1);
            // Tested before the step, so zero stays up for a full second: from 2 the text shows 2,
            // 1, 0 and the end comes after 3 seconds.
            if (!countUp && timeValue <= 0)
                break;
            timeValue += countUp ? 1 : -1;
        }
        // Cleared before the callback, which may call Run: this routine isn't over yet and would
        // block a new one.
        ticking = null;
        onCountDownComplete?.Invoke();
    }
}
