namespace Server;

/// <summary>
/// One subject of the server, such as the users or the daily challenge: its calls, its tables and its rules, in a folder of its own.
/// A class of this kind joins by itself; its constructor may ask for the <see cref="Database"/>, the clock and other subjects. It needn't look who
/// calls, nor how often: <see cref="Routes"/> does. What a call pays for, it does through <see cref="Deliveries"/>.
/// </summary>
public abstract class Subject
{
    /// <summary>
    /// SQL that builds its tables, one step after the other. What players have stored went through the steps that were there before:
    /// a later change is one more step at the end, never another text in an old one. Where a table has an index that begins with "user", no player can
    /// fill it.
    /// </summary>
    public virtual string[] Schema => [];

    /// <summary>Columns that tell when something happened, such as "mails.sent": <see cref="WrongTimes"/> sees to it that none lies in the future.</summary>
    public virtual string[] Times => [];

    public abstract void Map(Routes routes);

    internal static IEnumerable<Type> All => typeof(Subject).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Subject)) && !type.IsAbstract);
}
