/*
 * Plays boards up to chosen moments and stores a picture of each. Open from the base class starts
 * a level at a given window size, Drag, Move and Swipe act on the wheel, and Picture draws the
 * current frame, or does nothing without a folder. Picture names carry the device or title and the
 * state or size, so that cases don't overwrite each other. Without a folder the tests still show
 * that the boards open and their words can be swiped.
 */
using Engine;

namespace Game.Tests;

/// <summary>Every state that a player sees, at the sizes of a short phone, a long one, a tablet and a window. Set PICTURES to a folder to look at them.</summary>
public sealed class BoardPictures : BoardWorld
{
    static GameLevel Garden => Level("G|A|R|D|E|N", "GEAR|READ|DEAR|RAGED|ANGER|GARDEN", "AGE|DARE");

    [Theory]
    [MemberData(nameof(Devices))]
    public void States(string device, int width, int height)
    {
        Open(Garden, width: width, height: height);
        Picture($"{device}-1-start");
        // GARD is neither an answer nor an extra word, so letting go leads to the wrong state.
        Drag("GARD");
        Move(LetterWheel.instance!.centerPoint.ScreenPosition);
        Picture($"{device}-2-dragging");
        Pointer.Release(Screen.ToWindow(Pointer.Position));
        // Short waits like this one catch an effect while it runs; the 60 frames after the picture
        // let it end before the next swipe.
        Frame(8);
        Picture($"{device}-3-wrong");
        Frame(60);
        Swipe("GEAR");
        Frame(22);
        Picture($"{device}-4-right");
        Frame(60);
        Swipe("GEAR");
        Frame(8);
        Picture($"{device}-5-known");
        Frame(60);
        Swipe("DARE");
        Frame(4);
        Picture($"{device}-6-extra");
        // With GEAR these make five of the six answers, so GARDEN is still open when the praise is
        // pictured and ends the level afterwards.
        foreach (var word in "READ DEAR RAGED ANGER".Split(' '))
        {
            Frame(60);
            Swipe(word);
        }
        Frame(24);
        Picture($"{device}-7-praise");
        Frame(60);
        Swipe("GARDEN");
        Frame(80);
        Picture($"{device}-8-done");
        Frame(100);
        Assert.True(LevelFlow.IsOver);
    }

    public static TheoryData<string, int, int> Devices => new() { { "phone", 720, 1280 }, { "long", 720, 1560 }, { "tablet", 768, 1024 }, { "window", 1280, 720 } };

    [Theory, WheelTitles]
    public void Wheels(GameNames title)
    {
        foreach (var (letters, answers) in new[] { ("E|A|T", "TEA"), ("G|A|R|D|E|N", "GARDEN"), ("S|T|R|A|N|G|E|D", "GARDENS") })
        {
            // The single answer gets a grid of one row and its own length, such as 1|6 for GARDEN,
            // for titles that lay answers out by coordinates.
            Open(Level(letters, answers, coords: "0,0,0", gridSize: $"1|{answers.Length}"), title);
            // EAT, GAR and STR aren't answers of their levels, so letting go doesn't finish the
            // level.
            Drag(letters.Replace("|", "")[..3]);
            Move(LetterWheel.instance!.centerPoint.ScreenPosition);
            // Letters and bars alternate, so the 11 characters of G|A|R|D|E|N give 11 / 2 + 1 = 6
            // letters.
            Picture($"wheel-{title}-{letters.Length / 2 + 1}");
            Pointer.Release(Screen.ToWindow(Pointer.Position));
            Frame(60);
        }
    }

    [Theory]
    [MemberData(nameof(Devices))]
    public void Rows(string device, int width, int height)
    {
        // The boards have from 2 to 14 answers, no two the same number, which keeps the picture
        // names apart.
        foreach (var (letters, answers) in new[]
        {
            ("G|M|Y", "MY|GYM"), ("E|A|T", "AT|EAT|TEA|ATE"), ("B|A|T|H", "AT|HAT|BAT|TAB|BATH"), ("V|A|L|I|D", "LAD|AID|LID|VIA|LAID|DIAL|*VALID"),
            ("L|O|C|K|E|T", "LET|LOT|TOE|ELK|COT|LOCK|COKE|COLT|CLOT|LOCKET"), ("T|R|O|P|H|Y", "TRY|HOT|TOP|POT|HOP|TOY|PRO|ROT|PRY|PORT|TROPHY"),
            ("W|O|R|K|O|U|T", "OUT|OUR|TOO|TWO|ROW|ROT|WOO|TOW|RUT|WORK|TOOK|TOUR|ROOT|WORKOUT"),
        })
        {
            Open(Level(letters, answers), width: width, height: height);
            // Shows one solved row beside open ones. The first entry has to be without a star, as
            // its text goes to the wheel letter by letter.
            Swipe(answers.Split('|')[0]);
            Frame(90);
            Picture($"{device}-rows-{answers.Split('|').Length:00}");
        }
    }

    [Theory]
    [MemberData(nameof(Devices))]
    public void Crosswords(string device, int width, int height)
    {
        foreach (var (letters, answers, coords, size) in new[]
        {
            ("G|M|Y", "MY|GYM", "0,2,1|0,0,0", "2|3"),
            ("Y|A|R|D", "DAY|RAY|DRY|YARD", "1,4,1|0,0,0|3,2,0|0,2,1", "4|5"),
            ("F|I|L|T|H|Y", "HIT|FLY|FIT|LIT|*LIFT|FILTH|FILTHY", "6,2,0|4,0,1|1,3,0|5,0,0|0,4,1|2,2,1|3,1,0", "7|7"),
            ("B|U|C|K|I|N|G", "BIG|BUG|GIN|INK|BIN|KIN|BUN|CUB|KING|BUCK|BUNK|BUCKING", "2,5,1|4,3,0|0,7,1|6,2,0|4,3,1|6,4,1|2,5,0|8,0,1|8,5,1|8,2,1|8,2,0|10,0,0", "12|8"),
            ("C|A|N|O|P|Y", "CAN|ANY|PAY|COP|CAP|NAP|CON|PAN|COY|COPY|PONY|CANOPY", "2,2,0|4,5,1|0,11,1|2,2,1|4,0,0|2,4,1|2,6,1|4,4,0|6,2,1|6,2,0|1,9,1|2,6,0", "9|12"),
        })
        {
            Open(Level(letters, answers, coords: coords, gridSize: size), GameNames.Caskel, width: width, height: height);
            // The last entry uses all the letters of its wheel, so the swipe passes through each
            // of them.
            Swipe(answers.Split('|')[^1]);
            Frame(90);
            // Windows doesn't allow a bar in file names, so 9|12 becomes 9x12.
            Picture($"{device}-cross-{size.Replace('|', 'x')}");
        }
    }
}
