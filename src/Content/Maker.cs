namespace Content;

/// <summary>Makes one kind of built-in resource. Every maker in this project is found and run by <see cref="Builder"/>.</summary>
public abstract class Maker
{
    /// <summary>Authored files or folders below content/ that this maker reads: a change there makes it run again.</summary>
    public virtual IEnumerable<string> Inputs => [];

    /// <summary>Writes the resources. Throws <see cref="ContentException"/> where they fall short of what the game needs.</summary>
    public abstract void Make(Workspace workspace);
}

/// <summary>The content doesn't reach what the game needs: the build fails with this message.</summary>
public sealed class ContentException(string message) : Exception(message);
