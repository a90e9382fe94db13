namespace Game;

/// <summary>The field's name in a dictionary of the server and in one of the preference store.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EncodeToSource(string serverName, string prefsName) : Attribute
{
    public readonly string serverName = serverName, prefsName = prefsName;
}
