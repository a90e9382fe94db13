namespace Ferrix;

/// <summary>A letter in a table from which letters are drawn.</summary>
/// <param name="probability">Its weight.</param>
/// <param name="numToBeat">Together with the weights before it: a draw below this number gives it.</param>
public readonly record struct Letter(char letter, int probability, int numToBeat = 0);
