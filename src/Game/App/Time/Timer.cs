using System.Collections;

namespace Game;

/// <summary>Runs a task once, later; not when the component's object is deactivated or destroyed first.</summary>
public static class Timer
{
    public delegate void Task();

    public static Routine Schedule(Component behaviour, float delay, Task task)
    {
        return behaviour.StartRoutine(Run());

        IEnumerator Run()
        {
            yield return Wait.Seconds(delay);
            task();
        }
    }
}
