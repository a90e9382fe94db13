/*
 * Runs a list of a thousand rows past in even steps and times each frame, first with clubs and
 * then with members. Scroll does the work for both: it makes the list, opens it empty on a
 * ListScreen, gives it the items once the opening is over, and moves it from one end to the other.
 * It closes its screen before it yields the first row, so the two lists are never open together.
 */
using Engine;
using Game;

namespace Benchmark;

/// <summary>Lists of a thousand clubs and members that run past under the finger.</summary>
static class LongLists
{
    const int Rows = 1000, Frames = 600, WarmUp = 60, Opening = 180;
    const double OneFrame = 1000 / 60.0;

    public static IEnumerable<Row> Measure()
    {
        PlayedTitle.Begin(720, 1280, playerLevel: 130);
        // The remainder gives the clubs 0 to 49 members of 50, so that their rows differ and none
        // is full.
        var clubs = Enumerable.Range(1, Rows).Select(number => new Guild { ServerId = number, Name = $"Club {number}", AvatarId = number, rank = number, MemberCount = number % 50, maximumMembers = 50 }).ToList();
        foreach (var row in Scroll("clubs", () => LongList<Guild>.View(LeaguesUIGuildGridItem.RowHeight, () => new LeaguesUIGuildGridItem()), clubs))
            yield return row;
        var members = Enumerable.Range(1, Rows).Select(number => new ClubEntry(new() { ServerId = number, Name = $"Player {number}", AvatarId = number, Level = number, isMemberActive = true }, number)).ToList();
        foreach (var row in Scroll("members", () => LongList<ClubEntry>.View(LeaguesUIMemberGridItem.RowHeight, () => new LeaguesUIMemberGridItem(_ => { })), members))
            yield return row;
    }

    sealed class ListScreen(SceneObject list) : FeatureScreen<LeaguesWindowManager>
    {
        public override SceneType Kind => SceneType.Leagues;
        protected override string Heading => "LIST";
        protected override SceneObject Content() => list.Fill(35, 0, 35);
    }

    static IEnumerable<Row> Scroll<T>(string name, Func<LongList<T>> make, IReadOnlyList<T> items)
    {
        var list = make();
        var screen = new ListScreen(list.Object);
        FeatureScreens.Open(screen);
        // Made after the title began, since it takes its size from Screen at that moment.
        using var window = new DrawnWindow();
        // At a window's pace: .NET halts the program for some milliseconds once no new code has run for a while, which no player sees here.
        for (var frame = 0; frame < Opening; frame++)
        {
            window.Frame();
            Thread.Sleep(16);
        }
        // Given only now, so that the work of taking in a thousand items falls into the warm-up
        // and not into the opening or the timed frames.
        list.Items = items;
        var scroll = list.Get<ScrollView>()!;
        var times = new List<double>();
        for (var frame = -WarmUp; frame < Frames; frame++)
        {
            // Goes from 1 towards 0 over warm-up and timed frames together: 1 at frame -60, about
            // 0.91 at frame 0 where timing starts, 0.5 at frame 270 and just above 0 at the last.
            scroll.Vertical = 1 - (frame + WarmUp) / (float)(Frames + WarmUp);
            var time = window.Frame();
            if (frame >= 0)
                times.Add(time);
        }
        screen.Leave();
        // Gives the screen time to go before another list is opened.
        PlayedTitle.Play("wait 3");
        yield return new($"A frame of {Rows} {name} running past", Row.Median(times), "ms", OneFrame);
        // Complements the median, which would hide a few late frames.
        yield return new("Frames that took longer than there is", times.Count(time => time > OneFrame), "", 0);
    }
}
