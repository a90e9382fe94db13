using System.Collections;

namespace Game;

/// <summary>Takes requests to save. The engine writes a frame's changes together at its end, so that many requests cost one write.</summary>
public sealed class PreferenceSaver : Singleton<PreferenceSaver>
{
    public static bool LOGGING;

    bool shouldSaveThisFrame;

    /// <summary>True when the store was written at once, because there is no manager yet.</summary>
    public static bool SavePlayerPrefs()
    {
        if (Instance is { } manager)
        {
            manager.QueueSavePrefs();
            return false;
        }
        Trace("PreferenceSaver does not exist, saving now.");
        Preferences.Flush();
        return true;
    }

    public void QueueSavePrefs()
    {
        if (shouldSaveThisFrame)
        {
            Trace("+++Adding Prefs save existing queue.");
            return;
        }
        Trace(">>>>>>Queuing Prefs save this frame.");
        shouldSaveThisFrame = true;
        StartRoutine(SaveAtEndOfFrame());
    }

    public override void InitMonoSingleton()
    {
        Object.Keep();
        PrefCipher.Preload();
    }

    IEnumerator SaveAtEndOfFrame()
    {
        // A write of its own here would part what belongs together, such as a word's coins from the word.
        yield return Wait.EndOfFrame;
        shouldSaveThisFrame = false;
        Trace("<<<<<<Saved Prefs this frame.");
    }

    static void Trace(string step)
    {
        if (LOGGING)
            Log.Error(step);
    }
}
