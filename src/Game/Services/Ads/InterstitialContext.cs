namespace Game;

/// <summary>The moments at which an ad may come by itself.</summary>
public enum InterstitialContext { OnMinimize = 1, OnLevelComplete = 2, OnAppQuit = 3 }
