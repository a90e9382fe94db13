using System.Collections;

namespace Engine;

/// <summary>
/// Named states, each with its motion; triggers lead from one to another. It begins in the first, whenever its object appears.
/// <code>
/// new Animator { "Idle", { "Open", openLid }, { "Highlight", tile => tile.PunchScale(0.3f, 0.4f), "Idle" } }
/// </code>
/// A state's last pose holds until the state is left; then all that its animation changed goes back.
/// </summary>
public sealed class Animator : Component, IEnumerable
{
    sealed record Entry(string Name, Func<SceneObject, Tween>? Motion, string? Next);
    sealed record Transition(string Trigger, string To, string? From);

    const float Settling = 0.15f;

    readonly List<Entry> states = [];
    readonly List<Transition> transitions = [];
    Entry? current;
    Tween? motion;

    /// <summary>The current state's name, "" while the object is inactive.</summary>
    public string State => current?.Name ?? "";

    /// <summary>A state in which nothing moves.</summary>
    public void Add(string state) => states.Add(new(state, null, null));

    /// <param name="next">The state that follows at the motion's end; without one it stays.</param>
    public void Add(string state, Animation animation, string? next = null, bool loop = false) =>
        Add(state, target => loop ? animation.PlayOn(target).Loop() : animation.PlayOn(target), next);

    /// <inheritdoc cref="Add(string, Animation, string?, bool)"/>
    public void Add(string state, Func<SceneObject, Tween> motion, string? next = null) => states.Add(new(state, motion, next));

    /// <summary>Lets a trigger lead to a state, from any or only from one. A trigger named like a state needs no such rule.</summary>
    public Animator On(string trigger, string to, string? from = null)
    {
        transitions.Add(new(trigger, to, from));
        return this;
    }

    public void Trigger(string name)
    {
        if (current == null)
            return;
        var rules = transitions.Where(rule => rule.Trigger == name).ToArray();
        if (rules.Length > 0)
        {
            if (Array.Find(rules, rule => rule.From == null || rule.From == State) is { } rule)
                Enter(rule.To);
        }
        else if (Has(name))
            Enter(name);
        else
            Log.Warning($"{this} knows no trigger '{name}'", this);
    }

    public bool Has(string state) => states.Exists(entry => entry.Name == state);

    protected internal override void OnEnabled()
    {
        if (states.Count > 0)
            Enter(states[0].Name);
    }

    protected internal override void OnDisabled() => Leave();

    void Enter(string state)
    {
        Leave();
        current = states.Find(entry => entry.Name == state) ?? throw new ArgumentException($"{this} has no state '{state}'");
        if (current.Motion == null)
            return;
        var begun = motion = current.Motion(Object);
        if (current.Next is { } next)
            begun.Then(() =>
            {
                if (motion == begun)
                    Enter(next);
            });
        begun.Advance(0);
    }

    void Leave()
    {
        var left = motion;
        (current, motion) = (null, null);
        if (left is AnimationTween animation)
        {
            animation.Undo(Settling);
            animation.Kill();
        }
        else
            left?.Complete();
    }

    IEnumerator IEnumerable.GetEnumerator() => states.GetEnumerator();
}
