using Game;

namespace Ferrix;

/// <summary>The popups of the shelter.</summary>
public sealed class ShelterWindowManager() : WindowFamily<ShelterWindowManager>(rank: 5);
