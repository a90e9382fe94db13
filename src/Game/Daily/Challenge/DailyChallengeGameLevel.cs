using System.Text.Json;

namespace Game;

/// <summary>
/// What was done in a challenge that was begun. It is kept until the next one of its kind, so that an interrupted challenge goes on; the level itself, with its
/// shown cells, is kept with the other levels.
/// </summary>
public sealed class DailyChallengeGameLevel
{
    public string Challenge = "";
    public GameplayMode Kind;

    /// <summary>It was paid for.</summary>
    public bool IsRetry;

    /// <summary>Suns or moons collected.</summary>
    public int Points;

    /// <summary>Those among them that a pet has caught.</summary>
    public int Saved;

    /// <summary>Where the next one stands; −1 before there is any.</summary>
    public int MarkedRow = -1, MarkedCell = -1;

    /// <summary>The last one was missed.</summary>
    public bool IsMarkGone;

    public bool IsResumed;
    public int Hints, PickerHints, Golden;
    public float Seconds;

    static string KeyOf(GameplayMode kind) => $"dc_{kind}";

    /// <summary>Null when none of this kind was begun, or when it is over.</summary>
    public static DailyChallengeGameLevel? Load(GameplayMode kind)
    {
        try
        {
            return Preferences.GetText(KeyOf(kind)) is { Length: > 0 } text ? JsonSerializer.Deserialize<DailyChallengeGameLevel>(text, BuiltInData.Format) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public void Save()
    {
        Preferences.SetText(KeyOf(Kind), JsonSerializer.Serialize(this, BuiltInData.Format));
        PreferenceSaver.SavePlayerPrefs();
    }

    public void Delete()
    {
        Preferences.Delete(KeyOf(Kind));
        PreferenceSaver.SavePlayerPrefs();
    }
}
