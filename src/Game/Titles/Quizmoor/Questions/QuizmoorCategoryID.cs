using Game;

namespace Quizmoor;

/// <summary>What the sub-categories are divided into. The names are those of their folders.</summary>
public enum QuizmoorCategoryID { General, Entertainment, Sports }
