namespace Pets;

/// <summary>The six pets. Records, the server and analytics know them by these names.</summary>
public enum PetName { GOLDIE, PERSIA, COCO, HUSKY, HAMMER, SIMON }
