namespace Game;

public partial class CategoryPackInfo
{
    public int packId;
    public bool timeLimited;
    public DateTime startDate;

    /// <summary>Days.</summary>
    public float availDuration;

    /// <summary>Makes the pack a seasonal one.</summary>
    public void SetTimeLimited(DateTime startDate, float availDuration) =>
        (this.startDate, this.availDuration, timeLimited) = (startDate, availDuration, true);
}
