using System.Reflection;
using Xunit.Sdk;

namespace Game.Tests;

/// <summary>Runs a theory once for each title that can be played, each time with the further values.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public class PlayableTitlesAttribute(params object[] values) : DataAttribute
{
    protected virtual bool Fits(Title title) => true;

    public override IEnumerable<object[]> GetData(MethodInfo method) =>
        Enum.GetValues<GameNames>().Where(name => Title.Of(name) is { IsPlayable: true } title && Fits(title)).Select(name => (object[])[name, .. values]);
}

/// <summary>Only those with an answer board and a letter wheel.</summary>
public sealed class WheelTitlesAttribute(params object[] values) : PlayableTitlesAttribute(values)
{
    protected override bool Fits(Title title) => title is CrosswordTitle;
}
