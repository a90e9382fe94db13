namespace Game;

/// <summary>Marks a popup of the category-pack scene.</summary>
public sealed class CategoriesWindow : Window;

/// <summary>The popups of the category-pack scene.</summary>
public sealed class CategoriesWindowManager() : WindowFamily<CategoriesWindowManager, CategoriesWindow>(rank: 4);
