using System.Collections;
using System.Globalization;

namespace Game;

/// <summary>One goal of the player: how far it is, and what it takes.</summary>
public sealed class ChallengeTask(ChallengeType subject, decimal target)
{
    const string Stored = "yyyy-MM-dd HH:mm:ss";

    public ChallengeType Subject => subject;
    public decimal Progress;
    public decimal Target { get; private set; } = Math.Max(1, target);

    /// <summary>Since when, or from when on, a goal that comes and goes is offered.</summary>
    public DateTime OfferedFrom;

    public bool IsComplete => Progress >= Target;
    public float Percent => (float)Math.Clamp(Progress / Target, 0, 1);

    /// <summary>Goes on to the next target that isn't reached yet.</summary>
    public void Renew(GoalRule rule)
    {
        while (IsComplete)
        {
            Progress -= Target;
            Target = Math.Min(Target + rule.Step, rule.Most);
        }
    }

    public OrderedDictionary<string, object?> Serialize()
    {
        var data = new OrderedDictionary<string, object?>
        {
            ["id"] = (int)Subject,
            ["pr"] = Progress.ToString(CultureInfo.InvariantCulture),
            ["t"] = Target.ToString(CultureInfo.InvariantCulture),
        };
        if (OfferedFrom != default)
            data["lc"] = OfferedFrom.ToString(Stored, CultureInfo.InvariantCulture);
        return data;
    }

    /// <summary>Null for what is damaged.</summary>
    public static ChallengeTask? Deserialize(IDictionary? data)
    {
        if (data == null || !LooseValue.TryRead<int>(data["id"], out var id) || !Enum.IsDefined((ChallengeType)id)
            || !LooseValue.TryRead<decimal>(data["pr"], out var progress) || !LooseValue.TryRead<decimal>(data["t"], out var target))
            return null;
        return new((ChallengeType)id, target)
        {
            Progress = Math.Clamp(progress, 0, int.MaxValue),
            OfferedFrom = data["lc"] is { } since ? DateReader.TryParse($"{since}", out var time) ? time : DateTimeCheat.UtcNow : default,
        };
    }
}
