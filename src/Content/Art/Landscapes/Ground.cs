namespace Content.Art;

/// <summary>A place on the ground as its colouring sees it.</summary>
/// <param name="X">To the right, in metres.</param>
/// <param name="Z">Away from the viewer, in metres.</param>
/// <param name="Height">Above the level of the sea, in metres.</param>
/// <param name="Level">How level the ground is: 1 flat, 0 upright.</param>
/// <param name="Light">How far it turns to the light: 1 full, below 0 away from it.</param>
readonly record struct Ground(float X, float Z, float Height, float Level, float Light);
