namespace Game;

public enum Formatting { None, Indented }

/// <summary>A record that turns itself into JSON text and back.</summary>
public abstract class JsonSerializable<T> where T : JsonSerializable<T>
{
    public string Serialize(Formatting format = Formatting.None) => Json.Write(this, format == Formatting.Indented);

    /// <summary>Null for a text that doesn't hold such a record.</summary>
    public static T? Deserialize(string serialized) => Json.Read<T>(serialized);
}
