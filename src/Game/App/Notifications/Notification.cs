using System.Collections;

namespace Game;

/// <summary>One posted notification, as its observers receive it.</summary>
public sealed class Notification(Component? sender, string name, Hashtable? data = null)
{
    public Component? sender { get; } = sender;
    public string name { get; } = name;
    public Hashtable? data { get; } = data;
}
