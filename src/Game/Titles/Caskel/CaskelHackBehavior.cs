/*
 * Lists a level's answers, coordinates and grid size for the hack info; answers and coordinates
 * are split at '|' and written as JSON arrays.
 */
using System.Text;

namespace Game;

public sealed class CaskelHackBehavior : TandrelHackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_Caskel.Instance;

    protected override void AppendAnswers(StringBuilder info, GameLevel level)
    {
        Add(info, "Answers", "#D5CF01", Json.Write(level.answers.Split('|')));
        Add(info, "Coords", "#D5CF01", Json.Write(level.coords.Split('|')));
        Add(info, "Grid Size", "#D5CF01", level.gridSize);
    }
}
