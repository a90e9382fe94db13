namespace Game;

/// <summary>Where a link came from, as analytics knows it.</summary>
public enum DeeplinkSource { RemotePush = 0, LPNs = 1, EmailBlast = 2, PlainDeeplink = 3, Facebook = 4, Adjust = 5 }
