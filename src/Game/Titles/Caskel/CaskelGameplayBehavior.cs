namespace Game;

/// <summary>Larger wheel, tighter cells, own preference keys; a press doesn't end the hint demonstration.</summary>
public sealed class CaskelGameplayBehavior : CrosswordGameplayBehavior
{
    const int SmallWheel = 250, LargeWheel = 280;

    public override float AnswerRowCellGap() => 0.04f;
    public override string InfinityText() => Infinity(37);
    public override string GetCurrentLevelPlayerPrefKey() => "PP_currPL_ypn";
    public override string GetExtraRequiredWordsPrefKey_NormalGameplay() => "xtra_req_words_ypn";

    public override int GetWordPanRadius(int numTile) =>
        (int)float.Lerp(SmallWheel, LargeWheel, Math.Clamp((numTile - 3) * 0.25f, 0, 1));
}
