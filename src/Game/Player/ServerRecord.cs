using System.Collections;
using System.Numerics;

namespace Game;

/// <summary>Values that the server sent. One that can't be read is logged and skipped, so that it doesn't keep the rest from being taken.</summary>
sealed class ServerRecord(IDictionary? source)
{
    public bool Has(string key) => source?[key] != null;

    public object? Value(string key) => source?[key];

    public string Text(string key) => LooseValue.TextOf(source?[key]);

    public ServerRecord Inner(string key) => new(source?[key] as IDictionary);

    /// <summary>A list that was sent as JSON text.</summary>
    public List<string>? Texts(string key) => LooseValue.TextsOf(Json.Read(Text(key)));

    public bool TryGet<T>(string key, out T value) where T : IParsable<T>
    {
        value = default!;
        if (!Has(key))
            return false;
        if (LooseValue.TryRead(source![key], out value))
            return true;
        Log.Warning($"The server's '{key}' can't be read and was skipped");
        return false;
    }

    /// <summary>A number that makes no sense beyond these bounds.</summary>
    public bool TryGet<T>(string key, out T value, T least, T most) where T : INumber<T>
    {
        if (!TryGet(key, out value))
            return false;
        if (value >= least && value <= most)
            return true;
        Log.Warning($"The server's '{key}' can't be {value} and was skipped");
        return false;
    }

    /// <summary>A number that is never below 0.</summary>
    public void TakeCount<T>(string key, ref T field) where T : INumber<T>, IMinMaxValue<T>
    {
        if (TryGet(key, out var value, T.Zero, T.MaxValue))
            field = value;
    }

    /// <summary>Sets the field when the server sent a value.</summary>
    public void Take<T>(string key, ref T field) where T : IParsable<T>
    {
        if (TryGet<T>(key, out var value))
            field = value;
    }

    /// <summary>A moment that was sent as seconds since 1970.</summary>
    public void TakeTime(string key, ref DateTime field)
    {
        if (!TryGet<decimal>(key, out var seconds))
            return;
        if (seconds >= JsonDictionary.TotalSeconds(DateTime.MinValue) && seconds <= JsonDictionary.TotalSeconds(DateTime.MaxValue))
            field = JsonDictionary.ConvertToUTC(seconds);
        else
            Log.Warning($"The server's '{key}' is no date and was skipped");
    }

    /// <summary>As <see cref="Take"/>, but a value that can't be read resets the field.</summary>
    public void TakeOrReset<T>(string key, ref T field) where T : IParsable<T>
    {
        if (Has(key))
            field = LooseValue.Read<T>(source![key], default!);
    }
}
