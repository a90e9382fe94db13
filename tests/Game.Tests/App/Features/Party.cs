namespace Game.Tests;

/// <summary>A feature that adds to a chapter's coins.</summary>
sealed class Party(bool isMember) : Feature
{
    public bool IsMember = isMember;

    public override ChapterBonus? ChapterBonus => new("Party Bonus", "crown", "vip_party_upper", "VIP PARTY", 40, IsMember);
}
