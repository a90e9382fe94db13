/*
 * Lists the characters so that an index in All equals the number of its PellixType, and writes
 * that number into each one.
 */
namespace Animals;

/// <summary>All characters, in the order of their kinds.</summary>
static class PetCatalogue
{
    public static readonly Pellix[] All =
    [
        Dogs.Golden, Dogs.Frenchie, Dogs.Yorkie, Cats.Persian, Cats.Coon, Cats.Siamese, Scales.Goldfish, Birds.Parakeet, Rodents.Bunny, Rodents.Hamster, Rodents.Mouse, Scales.Turtle,
        Dogs.Husky, Dogs.Corgi, Cats.Ragdoll, Cats.Bengal, Birds.Cockatiel, Scales.Koi, Rodents.GuineaPig, Rodents.Chinchilla, Scales.Iguana, Scales.Gecko,
        Dogs.Shiba, Dogs.Komondor, Cats.Sphynx, Rodents.Ferret, Rodents.MiniPig, Birds.Grey, Rodents.Squirrel, Rodents.Hedgehog, Scales.Frog, Scales.Boa,
        Dogs.Fox, Birds.Macaw, Rodents.Pony, Scales.GlassFrog,
    ];

    static PetCatalogue()
    {
        // Field initializers run before this body, so All is filled. Dogs.Husky, at index 12,
        // becomes PellixType.Husky; a swapped entry would get another pet's type.
        for (var i = 0; i < All.Length; i++)
            All[i].Type = (PellixType)i;
    }
}
