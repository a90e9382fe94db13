using System.Collections;

namespace Game;

/// <summary>What a screen waits for while another thread works it out. Without a window the game's clock would race past it: it waits as well.</summary>
public static class Awaited
{
    static readonly List<Task> tasks = [];

    public static bool IsAny
    {
        get
        {
            tasks.RemoveAll(task => task.IsCompleted);
            return tasks.Count > 0;
        }
    }

    /// <summary>For a routine.</summary>
    public static IEnumerator For(Task task)
    {
        tasks.Add(task);
        while (!task.IsCompleted)
            yield return null;
    }
}
