using Content.Sound;

namespace Content.Tests.Sound;

public class InspectionTests
{
    static double Rounded(double time) => 0.5 * Math.Sin(Math.PI * time) * Wave.Sine(time);

    public static TheoryData<string, Func<double, double>, bool, string?> Clips => new()
    {
        { "a rounded tone", Rounded, false, null },
        { "a tone that goes round", time => 0.4 * Math.Cos(2 * Math.PI * 1000 * time), true, null },
        { "too loud", time => 2 * Rounded(time), false, "full scale" },
        { "no number", time => time > 0.5 ? double.NaN : Rounded(time), false, "no numbers" },
        { "nothing", _ => 0, false, "silent" },
        { "off centre", time => Rounded(time) + 0.01 * Math.Sin(Math.PI * time), false, "middle" },
        { "cut off", time => 0.5 * time * Wave.Sine(time, 1000.25), false, "start and end" },
        { "a loop with a jump", time => 0.5 * Wave.Sine(time, 200.25), true, "join" },
    };

    [Theory]
    [MemberData(nameof(Clips))]
    public void Finds_what_would_be_heard(string name, Func<double, double> wave, bool loop, string? fault)
    {
        var faults = Inspection.Faults(Wave.Second(wave), loop).Distinct().ToList();
        Assert.True(fault is null ? faults.Count == 0 : faults.Any(found => found.Contains(fault)), $"{name}: {string.Join(", ", faults)}");
    }
}
