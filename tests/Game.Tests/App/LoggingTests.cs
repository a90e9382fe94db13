using Engine;

namespace Game.Tests;

public class LoggingTests : GameWorld
{
    [Fact]
    public void Only_client_errors_are_written_without_an_enabled_filter()
    {
        D.Log("NA", DFilters.DEFAULT, D.vError, null, "quiet");
        D.LogClientError("me", DFilters.DEFAULT, null, "level ", 3);
        Assert.Equal("default : me : level 3", Assert.Single(Errors).Text);
        Errors.Clear();

        D.typeList.Add(DFilters.g.SCENE);
        D.LogF("me", DFilters.g.SCENE, D.vError, "{0}!", null, "loud");
        D.LogC(() => throw new InvalidOperationException("asked in vain"), "me", DFilters.DEFAULT, D.vError, null);
        D.typeList.Clear();
        Assert.Equal("Scene Management : me : loud!", Assert.Single(Errors).Text);
        Errors.Clear();
    }

    [Fact]
    public void The_trail_ends_with_the_first_error_and_keeps_its_last_characters()
    {
        QMBDebug.Reset();
        Frame(seconds: 12.5);
        QMBDebug.Log(new string('x', 10_000), "#FFFFFF", false);
        QMBDebug.Log("went wrong", "#FF0000", true);
        QMBDebug.Log("later", "#FFFFFF", false);
        Assert.Equal(10_000, QMBDebug.GetLogs().Length);
        Assert.EndsWith("0012.52s: <color=#FF0000>went wrong</color>\n", QMBDebug.GetLogs());
        QMBDebug.Reset();
    }
}
