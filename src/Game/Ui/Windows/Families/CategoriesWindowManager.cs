namespace Game;

/// <summary>The popups of the category-pack scene.</summary>
public sealed class CategoriesWindowManager() : WindowFamily<CategoriesWindowManager>(rank: 4);
