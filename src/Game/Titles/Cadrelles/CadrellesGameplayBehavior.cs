/*
 * Words the store's bonus as so many percent free, and leaves the number's formatting to Percent.
 */
using Game;

namespace Cadrelles;

public sealed class CadrellesGameplayBehavior : GameplayBehavior
{
    public override string StoreBonusAmountText(decimal rawPercent) => Percent("#_pct_free_upper", "{0}% FREE", rawPercent);
}
