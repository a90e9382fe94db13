using Game;

namespace Ferrix;

/// <summary>The yard by day; when the last pet of a level has come out, the evening comes too.</summary>
sealed class FerrixBackground : Component
{
    const float DuskSeconds = 2;

    SceneObject dusk = null!;

    /// <param name="floorFromBottom">Where the patio begins.</param>
    public static SceneObject View(float floorFromBottom)
    {
        var background = new FerrixBackground();
        background.dusk = new SceneObject("dusk") { new OpacityGroup { Alpha = 0 }, new Yard(floorFromBottom, isDusk: true) { Touchable = false } }.Fill();
        return new SceneObject("Background") { background, new Yard(floorFromBottom) { Touchable = false }, background.dusk }.Fill();
    }

    protected override void OnStarted()
    {
        if (FerrixGameUIController.Instance is not { } board)
            return;
        board.OnTileRefillStateChanged += OnTileRefillStateChanged;
        // Where nobody was to come, the sun stays.
        board.OnLevelCreated += () => OnTileRefillStateChanged(board.isTileRefillActive || board.currentData!.petsExtra == 0);
    }

    void OnTileRefillStateChanged(bool isRefillable) => dusk.FadeTo(isRefillable ? 0 : 1, DuskSeconds);
}
