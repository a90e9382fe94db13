namespace Rubblon;

/// <summary>The kinds of cards, the cheapest first.</summary>
public enum RubblonGameType { PathToRiches, HotCash, BigMoney, GoldMine, DevilDollars }
