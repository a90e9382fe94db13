using Engine;

namespace Game.Tests;

/// <summary>Every popup there is, opened over a level. Set PICTURES to a folder to look at them.</summary>
public sealed class PopupClassTests : BoardWorld
{
    public static TheoryData<string> Classes => [.. PopupExamples.Classes.Select(type => type.Name)];

    [Theory]
    [MemberData(nameof(Classes))]
    public void It_opens_whole_stays_on_the_screen_and_goes(string name)
    {
        Open(Level("C|A|T", "ACT|CAT"));
        var popup = Popups.Open(PopupExamples.Make(name)!);
        Frame(60);
        Picture("popup-" + name);
        Assert.Equal((name, true), (popup.Name, popup.Object.IsActive));
        Assert.Empty(ViewCheck.Unset(popup.Object));
        Assert.Empty(popup.Object.GetAllBelow<Label>().Where(IsCut).Select(label => $"{label.Object.Path}: {label.Text}"));
        popup.Close();
        Frame(60);
        Assert.True(popup.IsDestroyed);
    }

    static bool IsCut(Label label)
    {
        var (box, half) = (label.Object.ScreenBox, Screen.Points / 2);
        return box.Min.X < -half.X || box.Max.X > half.X || box.Min.Y < -half.Y || box.Max.Y > half.Y;
    }
}
