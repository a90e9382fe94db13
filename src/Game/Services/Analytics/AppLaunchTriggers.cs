namespace Game;

/// <summary>How a session began. The names are sent to analytics as they stand.</summary>
public enum AppLaunchTriggers { Organic = 1, Push_Notification = 2, Deeplink = 3, MoreGames = 4, GameOfTheWeek = 5 }
