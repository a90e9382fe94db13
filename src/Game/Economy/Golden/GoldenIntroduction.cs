namespace Game;

/// <summary>Explains golden currency to players who have come some way, once for each install.</summary>
public sealed class GoldenIntroduction : Feature
{
    const string Introduced = "gaFtuxShown";

    /// <summary>First the player sees the gain fly.</summary>
    const float Delay = 1.4f;

    static bool IsDue => App.Player.level >= App.getGameEcon.goldenTutorialLevel && !SecretPreferences.GetBool(Introduced);

    public override void SetExplained(bool isExplained) => SecretPreferences.SetBool(Introduced, isExplained);

    public override void OnGoldenEarned(int amount)
    {
        if (IsDue)
            After(Delay, Introduce);
    }

    /// <summary>Who is busy hears of it with a later gain.</summary>
    void Introduce()
    {
        if (!IsDue || Popups.AreShown || Pointer.IsPressed || HintPickerController.IsPickingHint || App.Meta.IsLoadingScene() || AnswerBoard.instance?.getLines.TrueForAll(line => line.isShown) == true)
            return;
        SetExplained(true);
        Popups.Open(new GoldenApplesInfoPopup { GivesWay = AnswerBoard.instance != null });
    }
}
