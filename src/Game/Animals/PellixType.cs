namespace Animals;

/// <summary>The kinds of pets. Saved levels and the shelter know them by these names and numbers.</summary>
public enum PellixType
{
    Golden, Frenchie, Yorkie, Persian, Coon, Siamese, Goldfish, Parakeet, Bunny, Hamster, Mouse, Turtle,
    Husky, Corgie, Ragdoll, Bengal, Cockatiel, Koi, GuineaPig, Chinchilla, Iguana, Gecko,
    ShibaInu, Komondor, Sphynx, Ferret, MiniPig, AfricanGrey, Squirrel, Hedgehog, Frog, Boa,
    RedFox, Macaw, Pony, GlassTreeFrog,
    COUNT,
}

public enum PellixRarity { Common, Uncommon, Rare, UltraRare }
