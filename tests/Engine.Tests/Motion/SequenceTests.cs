/*
 * Checks that sequences run their tweens, calls and waits in the order of their times, including
 * under pause, restart, completion, loops and turning back. Log makes callbacks that write into
 * the inherited log, and Move wraps a tween so that it logs its name at the start and the name
 * with a dot at the end. Seen returns the entries so far and empties the log, so each check covers
 * only what happened since the last one.
 */
namespace Engine.Tests;

public class SequenceTests : World
{
    readonly SceneObject tile;

    public SequenceTests() => tile = Put();

    Action Log(string entry) => () => log.Add(entry);

    Tween Move(string name, float seconds) => tile.MoveBy(new(100, 0), seconds).Ease(Ease.Linear).AtStart(Log(name)).Then(Log(name + "."));

    /// <summary>
    /// Timeline: a runs from 0 to 0.4 and b beside it from 0 to 0.2; call comes at 0.4, the wait
    /// lasts until 0.7, and c runs to 0.9. The call given a time of its own lands at 0.3, before a
    /// ends, though it is added last.
    /// </summary>
    Sequence Sample() => new Sequence()
        .Append(Move("a", 0.4f))
        .Join(Move("b", 0.2f))
        .Call(Log("call"))
        .Wait(0.3f)
        .Append(Move("c", 0.2f))
        .Call(0.3, Log("inserted"))
        .Then(Log("end"));

    [Theory]
    [InlineData(1 / 60.0)]
    [InlineData(0.3)]
    public void Steps_keep_their_order_at_any_frame_rate(double frame)
    {
        Sample();
        Frame((int)(1.5 / frame), frame);
        Assert.Equal("a b b. inserted a. call c c. end", Seen);
    }

    [Fact]
    public void Steps_take_their_start_values_when_their_turn_comes()
    {
        // The second move reads its start only after the first has ended, so it goes from 100 to
        // 150; a start read while building would lead to 50.
        new Sequence().Append(tile.MoveXTo(100, 0.2f)).Append(tile.MoveBy(new(50, 0), 0.2f));
        Frame(5, 0.1);
        Assert.Equal(150, tile.X, 0.01f);
    }

    [Fact]
    public void Building_plays_nothing_and_a_pause_holds_until_play()
    {
        var sequence = Sample();
        sequence.Pause();
        Frame(20, 0.1);
        Assert.Equal("", Seen);
        sequence.Play();
        Frame(2, 0.1);
        sequence.Pause();
        Frame(20, 0.1);
        Assert.Equal("a b b.", Seen);
        sequence.Play();
        Frame(20, 0.1);
        Assert.Equal("inserted a. call c c. end", Seen);
    }

    [Fact]
    public void An_empty_sequence_completes()
    {
        new Sequence().Then(Log("end"));
        Assert.Equal("", Seen);
        Frame();
        Assert.Equal("end", Seen);
    }

    [Fact]
    public void A_finished_sequence_can_play_again_from_its_first_start_values()
    {
        var sequence = new Sequence().Append(tile.MoveXTo(100, 0.2f)).Append(tile.MoveXTo(40, 0.2f)).Then(Log("end"));
        for (var i = 0; i < 2; i++)
        {
            Frame(6, 0.1);
            Assert.Equal("end", Seen);
            Assert.Equal(40f, tile.X);
            sequence.Restart();
            // Restart sets the value back at once, to the 0 before the first step and not to the
            // 100 where the second began.
            Assert.Equal(0f, tile.X);
        }
    }

    [Fact]
    public void Completing_runs_all_calls_in_order_and_killing_none()
    {
        var killed = Sample();
        Frame(1);
        _ = Seen;
        killed.Kill();
        Frame(20, 0.1);
        Assert.Equal("", Seen);

        // No frame has run yet, so Complete itself has to start and end every step.
        Sample().Complete();
        Assert.Equal("a b b. inserted a. call c c. end", Seen);
    }

    [Fact]
    public void Rounds_repeat_the_calls_and_nested_sequences()
    {
        var inner = new Sequence().Append(tile.MoveXTo(100, 0.1f)).Call(Log("inner"));
        // One round takes 0.2 s. EachRound also fires after the last round, ahead of Then.
        new Sequence().Append(inner).Append(tile.MoveXTo(0, 0.1f)).Call(Log("outer")).Loop(3).EachRound(Log("|")).Then(Log("end"));
        Frame(10, 0.1);
        Assert.Equal("inner outer | inner outer | inner outer | end", Seen);
    }

    [Fact]
    public void Turning_back_retraces_every_step()
    {
        new Sequence().Append(tile.MoveXTo(100, 0.2f).Ease(Ease.Linear)).Append(tile.MoveYTo(100, 0.2f).Ease(Ease.Linear)).Yoyo(2);
        // The way there takes 0.4 s. At 0.5 s the y move is half undone, at 0.7 s the x move is,
        // and at 0.8 s all is back.
        Frame(5, 0.1);
        Assert.Equal((100f, 50f), (MathF.Round(tile.X), MathF.Round(tile.Y)));
        Frame(2, 0.1);
        Assert.Equal((50f, 0f), (MathF.Round(tile.X), MathF.Round(tile.Y)));
        Frame(3, 0.1);
        Assert.Equal(0f, tile.X);
    }

    [Fact]
    public void A_callback_may_restart_or_kill_its_own_sequence()
    {
        Sequence? sequence = null;
        var runs = 0;
        // The callback may end the pass it is called from: the call after it is due at the same
        // moment but must not run, neither after a restart nor after the kill.
        sequence = new Sequence().Wait(0.1f).Call(() =>
        {
            if (++runs < 3)
                sequence!.Restart();
            else
                sequence!.Kill();
        }).Call(Log("never"));
        Frame(20, 0.1);
        Assert.Equal(3, runs);
        Assert.Equal("", Seen);
    }

    [Fact]
    public void An_endless_step_may_follow_a_pause()
    {
        new Sequence().Wait(0.5f).Append(tile.TurnBy(360, 1).Ease(Ease.Linear).Loop());
        Frame(4, 0.1);
        Assert.Equal(0f, tile.Rotation);
        // At 10.4 s the turn has run for 9.9 s, so it stands at nine tenths of a round, about 324
        // degrees.
        Frame(100, 0.1);
        Assert.InRange(tile.Rotation, 320f, 360f);
    }
}
