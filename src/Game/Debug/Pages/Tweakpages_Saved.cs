using System.Reflection;

namespace Game;

/// <summary>All that is kept about the player, field by field: the way to every state that has no button of its own.</summary>
public sealed class Tweakpages_Saved : BrightmoorTweakpagesParent<Tweakpages_Saved>
{
    protected internal override string Title => "Saved Values";

    protected override IEnumerable<DebugOption> MoreOptions =>
    [
        .. FieldsOf(App.Player, App.Player.SaveState),
        .. FieldsOf(App.Player.Properties, () => App.Player.Properties.Save(writePrefs: true)),
        .. Features.All<Feature>().SelectMany(feature => FieldsOf(feature, feature.Save)),
    ];

    static IEnumerable<DebugOption> FieldsOf(object record, Action save)
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (field.IsDefined(typeof(SoftSaved)) && !Secrets.IsNamed(field.Name))
                yield return DebugOption.Of(record, field, () =>
                {
                    save();
                    RenewScene();
                });
    }
}
