using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>Stands on every screen of the title.</summary>
static class PlayMoney
{
    public static SceneObject Note() => Pill(Localization.Localize("rvk_play_money", "Play money: nothing is paid and nothing is paid out"), 32, 1, "PlayMoney").Object;
}
