namespace varnholt.Autopilot;

/// <summary>Every text must be readable once it has come to rest.</summary>
sealed class TextWatch(AutopilotReport report)
{
    readonly HashSet<(Label, string)> before = [];

    /// <summary>A fault counts when it is still there at the next look.</summary>
    public void Look()
    {
        var faults = TextFaults.Find();
        foreach (var fault in faults.Where(fault => before.Contains((fault.Label, fault.Why))))
            report.Add($"text {AutopilotTools.GetRoute(fault.Label.Object)}", $"A text can't be read: {fault}");
        before.Clear();
        before.UnionWith(faults.Select(fault => (fault.Label, fault.Why)));
    }
}
