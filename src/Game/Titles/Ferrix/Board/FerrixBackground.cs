using Game;

namespace Ferrix;

/// <summary>The yard by day; when the last pet of a level has come out, the evening comes too.</summary>
sealed class FerrixBackground : Component
{
    const float DuskSeconds = 2;

    SceneObject dusk = null!;
    Yard[] yards = [];

    /// <param name="floor">Where the patio begins, from the lower edge of a tall window.</param>
    /// <param name="wideFloor">The same in a wide one.</param>
    public static SceneObject View(float floor, float wideFloor = Yard.WideFloor)
    {
        var background = new FerrixBackground();
        background.yards = [new(floor, wideFloor) { Touchable = false }, new(floor, wideFloor, isDusk: true) { Touchable = false }];
        background.dusk = new SceneObject("dusk") { new OpacityGroup { Alpha = 0 }, background.yards[1] }.Fill();
        return new SceneObject("Background") { background, background.yards[0], background.dusk }.Fill();
    }

    protected override void OnStarted()
    {
        foreach (var yard in yards)
            yard.Lift = BottomStrip.Height;
        if (FerrixGameUIController.Instance is not { } board)
            return;
        board.OnTileRefillStateChanged += OnTileRefillStateChanged;
        // Where nobody was to come, the sun stays.
        board.OnLevelCreated += () => OnTileRefillStateChanged(board.isTileRefillActive || board.currentData!.petsExtra == 0);
    }

    void OnTileRefillStateChanged(bool isRefillable) => dusk.FadeTo(isRefillable ? 0 : 1, DuskSeconds);
}
