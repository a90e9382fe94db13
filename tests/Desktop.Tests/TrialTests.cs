/*
 * Runs the trials against the built Desktop.dll in small numbers, so that a normal test run covers
 * them. A trial's run gives back its complaints, and an empty result means success. Reports and
 * counts are read afterwards to prove that something really happened.
 */
using Trials;

namespace Desktop.Tests;

/// <summary>A short piece of what trials/run does for long.</summary>
public sealed class TrialTests
{
    const int Lanes = 4;

    static readonly string program = Path.Combine(AppContext.BaseDirectory, "Desktop.dll");

    [Fact]
    public void Damage_costs_at_most_what_it_hit()
    {
        using var trial = new DamageTrial(program);
        // Harm answers null when a round went well; OfType drops the nulls, so only complaints are
        // left to fail the test.
        Assert.Empty(Enumerable.Range(0, 40).Select(trial.Harm).OfType<string>());
    }

    [Fact]
    public void Live_events_come_and_go_and_pay_once()
    {
        using var trial = new EventTrial(program);
        Assert.Empty(trial.Run(days: 5));
        Assert.Contains("collected", trial.Report);
    }

    [Fact]
    public void Players_are_asked_one_thing_at_a_time()
    {
        using var trial = new MonthTrial(program, "Tandrel", Habit.All.First(habit => habit.Name == "veteran"));
        Assert.Empty(trial.Run(days: 2));
        // The plus belongs to the pattern: it allows one or more spaces between the word and the
        // 2.
        Assert.Matches("Invites +2", trial.Report);
    }

    [Fact]
    public void A_game_ended_by_force_comes_back_with_all_that_was_seen()
    {
        using var trial = new KillTrial(program);
        Assert.Empty(trial.Run(count: 12, Lanes, "Caskel", hasDisplay: false));
        // Without this, a trial that found nothing to compare would pass as well.
        Assert.NotEqual(0, trial.Found);
    }
}
