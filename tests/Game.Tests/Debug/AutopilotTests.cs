using Engine;
using Tests;
using varnholt.Autopilot;

namespace Game.Tests;

/// <summary>The automatic player notices what a person would complain about, and only that.</summary>
public sealed class AutopilotTests : BoardWorld
{
    readonly TemporaryFolder folder = new();

    public AutopilotTests() => Open(Level("C|A|T", "ACT|CAT"));

    ScriptSource Begin()
    {
        var steps = AutopilotManager.Begin(folder.Path, seconds: 60);
        Frame(2);
        return steps;
    }

    string Faults => AutopilotReport.FileIn(folder.Path) is var file && File.Exists(file) ? File.ReadAllText(file) : "";

    [Fact]
    public void Paid_and_charged_balances_have_a_reason()
    {
        Begin();
        Currency.Coins.Pay(50, "Gift");
        Assert.True(Currency.Coins.TryCharge(20, "Hint"));
        Currency.Gems.Pay(-1000, "Storm");
        Frame();
        Assert.Equal("", Faults);
    }

    [Fact]
    public void A_balance_that_just_changes_is_reported_once()
    {
        Begin();
        Currency.Coins.Pay(50, "Gift");
        Frame();
        var before = Currency.Coins.Balance;
        for (var i = 1; i < 3; i++)
        {
            Currency.Coins.Set(before + i);
            Frame();
        }
        Assert.Contains($"1. credits went from {before} to {before + 1} without being paid or charged; the last changes were +50 for Gift", Faults);
        Assert.DoesNotContain("2. ", Faults);
    }

    [Fact]
    public void Errors_are_reported_with_the_steps_before_them()
    {
        var steps = Begin();
        Assert.True(steps.TryTake(out var step));
        Log.Exception(new InvalidOperationException("broken"));
        Errors.Clear();
        Assert.Contains("1. Exception: InvalidOperationException: broken", Faults);
        Assert.Contains(step, Faults);
    }

    public override void Dispose()
    {
        base.Dispose();
        folder.Dispose();
    }
}
