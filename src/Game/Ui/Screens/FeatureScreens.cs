namespace Game;

/// <summary>Opens full-screen features over the scene and leaves them again. They may open each other; the player sees the last one.</summary>
public static class FeatureScreens
{
    /// <summary>The one that the player sees, if any.</summary>
    public static FeatureScreen? Current => Scenes.FindAll<FeatureScreen>().LastOrDefault();

    /// <summary>Ignored while the scene changes, as after a second tap on its button.</summary>
    public static T Open<T>(T screen) where T : FeatureScreen
    {
        var name = App.Meta.GetSceneNameFromSceneType(screen.Kind);
        if (Scenes.IsLoaded(name))
            Log.Warning($"{name} is open already");
        else
            Change(() => Scenes.Load(name, additive: true, scene =>
            {
                screen.Fill(scene);
                foreach (var covered in Scenes.Open)
                    covered.IsResting = true;
            }));
        return screen;
    }

    /// <summary>Back to what lies below the screen.</summary>
    public static void Leave(FeatureScreen screen)
    {
        if (!screen.IsActive)
            return;
        var scene = screen.Object.Scene!;
        Change(() =>
        {
            screen.IsLeaving = true;
            WakeBelow(scene);
            return Scenes.Unload(scene.Name);
        });
    }

    static void WakeBelow(Scene left)
    {
        var below = Scenes.Open.TakeWhile(scene => scene != left).ToList();
        // Those below another screen stay covered by that.
        var first = Math.Max(0, below.FindLastIndex(scene => scene.Roots.Any(root => root.Has<FeatureScreen>())));
        foreach (var seen in below.Skip(first))
            seen.IsResting = false;
        foreach (var family in WindowFamilies.Loaded.ToArray())
            family.Wake();
    }

    static void Change(Func<SceneLoad> change)
    {
        if (ScreenFaderV2.Instance is { } fader)
            fader.Change(change);
        else
            change();
    }
}
