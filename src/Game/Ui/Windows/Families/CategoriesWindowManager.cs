namespace Game;

/// <summary>Marks a popup of the category-pack scene.</summary>
public sealed class CategoriesWindow : QMBWindow;

/// <summary>The popups of the category-pack scene.</summary>
public sealed class CategoriesWindowManager() : QMBWindowManager<CategoriesWindowManager, CategoriesWindow>(rank: 4);
