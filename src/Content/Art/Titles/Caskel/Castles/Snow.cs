/*
 * Paints sky and snowflakes first, so that hills, firs and castle cover the flakes behind them.
 * The outer towers come before the middle one, and the wall is laid over the feet of all five.
 * Three darker drifts close the front.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Ice blue, white, ruby. A snowman waits at the wall.</summary>
sealed partial class Glass
{
    public void Snow()
    {
        Sky(-210, -450, 78, 0, "#FFFFFF", "#EAF6FF", "#C4E2FA", "#9CC8F0", "#78ACE4", "#5A90D6", "#4880C8");
        // The seed of random is fixed, so the same room gives the same picture. One draw more or
        // less here shifts every later tint and position.
        for (var i = 0; i < 60; i++)
            Dot(Room.Left + random.NextSingle() * Room.Width, Room.Top + random.NextSingle() * 1000, 5 + random.NextSingle() * 7, "#FFFFFF");
        Hill(-110, 60, 1.2f, "#B4D4F2", "#A4C8EC");
        Along(130, 0, (x, i) => Fir(x, -60, 150 + i * 50, "#3E7CB4", "#F2F9FF"));
        Stone("#FFFFFF", "#B4D2F4", "#D8304C", "#FFC24A");
        Tower(-216, 0, 84, -240, 130, 'S'); Tower(216, 0, 84, -240, 130, 'S'); Tower(-124, 0, 92, -310, 160, 'S'); Tower(124, 0, 92, -310, 160, 'S');
        Tower(0, 0, 130, -370, 200, 'S', true);
        Wall(-256, 256, -126, 20); Gate(0, 20, 100, 116, "#C42A46");
        Hill(20, 14, .4f, "#FFFFFF", "#EAF4FF", 420);
        Fir(-330, 40, 260, "#3E7CB4", "#FFFFFF"); Fir(380, 34, 230, "#3E7CB4", "#FFFFFF");
        At(282, 14, 1, Snowman);
        // The shifts differ so that neither the waves nor the seams of the drifts line up: 2.4,
        // 3.9 and 5 move the fields by 96, 156 and 200.
        Hill(170, 40, 2.4f, "#E2F0FF", "#D0E4FA", 420); Hill(340, 50, 3.9f, "#BCD8F6", "#ACCCF0", 420); Hill(530, 40, 5, "#94B8E6", "#86ACDE", 420);
    }
}
