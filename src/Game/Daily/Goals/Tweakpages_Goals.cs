/*
 * Lets a tester read the progress of the goals on offer and fill them.
 */
namespace Game;

public sealed class Tweakpages_Goals : FeaturePage<Tweakpages_Goals, ChallengeController>
{
    [Option(Group = "Goals")] public string Progress => string.Join(", ", Feature.Offered.Select(task => $"{task.Subject} {task.Progress:0}/{task.Target:0}"));

    /// <summary>As if it had just been played.</summary>
    public void FillGoals()
    {
        // Gives just what is missing, such as 3 - 1 = 2, so that Gain reports the goal as full.
        foreach (var task in Feature.Offered.ToList())
            if (!task.IsComplete)
                Feature.Gain(task.Subject, task.Target - task.Progress);
    }
}
