namespace Game;

/// <summary>On one early level, nothing else of lesser weight comes beside the question whether to skip ahead.</summary>
public sealed class AdvancedPlayerOffer : Feature
{
    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.AdvancedPlayer, StartKind.Due, Offer)];

    public override void SetExplained(bool isExplained) => TutorialManager.HasOffered = isExplained;

    static void Offer(StartVisit visit)
    {
        if (TutorialManager.Instance is not { } tutorial || !tutorial.CheckAvailable())
            return;
        tutorial.ShowAdvancedPlayerPopup();
        visit.IsOver = true;
    }
}
