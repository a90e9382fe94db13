/*
 * A crossword title with curved levels, which puts category packs ahead of the base features.
 */
namespace Game;

public sealed class TandrelTitle : CrosswordTitle
{
    public override LevelFiles LevelsFor(string group, string folder) => new(folder, group, HasCurves: true);
    public override IEnumerable<Feature> CreateFeatures() => [new CategoryPacksManager(), .. base.CreateFeatures()];
}
