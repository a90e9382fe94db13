/*
 * Holds the two fixed lists from which the daily challenge takes its animals: one earned by the
 * stars of a lifetime, one by those of a month. The name of an entry is more than a label, since
 * the player's animals are looked up by it and its last word in small letters is the icon: "Sea
 * Otter" needs an icon "otter". A new animal therefore needs that icon besides its title and fact.
 * Lifetime must stay sorted by stars, as its last entry, now 2000, serves as the goal once no next
 * animal is left. The first of Monthly is also the example of the reward popup.
 */
namespace Game;

/// <summary>All animals that daily challenges can bring.</summary>
public static class ZooTilePool
{
    /// <summary>
    /// The monthly animals carry 0 required stars themselves, so a month's goal can't be read from
    /// the tile as it can for those of a lifetime. For a sense of its size: at three stars for each
    /// of a day's two challenges, a full day brings 6, so 16 full days reach 96 and the 17th passes
    /// 100 with 102. Whoever changes it should check that a player who misses some days can still
    /// get there within a month.
    /// </summary>
    public const int UsualMonthlyStars = 100;

    /// <summary>In the order in which the stars of a lifetime reach them.</summary>
    public static IReadOnlyList<ZooTile> Lifetime { get; } =
    [
        new("Sheep", 1, "sheep_upper", "SHEEP", "sheep_fact", "Sheep remember dozens of faces for years, of people too."),
        new("Sloth", 5, "sloth_upper", "SLOTH", "sloth_fact", "A sloth climbs down from its tree only about once a week."),
        new("Chinchilla", 10, "chinchilla_upper", "CHINCHILLA", "chinchilla_fact", "A chinchilla's fur is so dense that fleas can't live in it."),
        new("Penguin", 15, "penguin_upper", "PENGUIN", "penguin_fact", "Emperor penguin fathers keep the egg warm on their feet."),
        new("Wolf", 25, "wolf_upper", "WOLF", "wolf_fact", "On a still night a wolf's howl carries for miles."),
        new("Ostrich", 50, "ostrich_upper", "OSTRICH", "ostrich_fact", "An ostrich's eye is bigger than its brain."),
        new("Crocodile", 75, "crocodile_upper", "CROCODILE", "crocodile_fact", "Crocodile mothers carry their young to the water in their mouths."),
        new("Zebra", 100, "zebra_upper", "ZEBRA", "zebra_fact", "A zebra foal can run with its herd soon after it is born."),
        new("Kangaroo", 125, "kangaroo_upper", "KANGAROO", "kangaroo_fact", "A newborn kangaroo is about as small as a jelly bean."),
        new("Gorilla", 150, "gorilla_upper", "GORILLA", "gorilla_fact", "Gorillas build a new nest to sleep in every evening."),
        new("Giraffe", 175, "giraffe_upper", "GIRAFFE", "giraffe_fact", "A giraffe's neck has seven bones, just like yours."),
        new("Koala", 200, "koala_upper", "KOALA", "koala_fact", "Koalas have fingerprints that look almost like ours."),
        new("Owl", 250, "owl_upper", "OWL", "owl_fact", "Soft fringes on its feathers let an owl fly almost without a sound."),
        new("Hippo", 300, "hippo_upper", "HIPPO", "hippo_fact", "A hippo's skin gives off its own sunscreen, which is red."),
        new("Tiger", 350, "tiger_upper", "TIGER", "tiger_fact", "A tiger has its stripes on the skin too, not only on the fur."),
        new("Rhino", 400, "rhino_upper", "RHINO", "rhino_fact", "Small birds ride on rhinos and warn them of danger."),
        new("Elephant", 450, "elephant_upper", "ELEPHANT", "elephant_fact", "There isn't a single bone in an elephant's trunk."),
        new("Lion", 500, "lion_upper", "LION", "lion_fact", "Lions rest for up to twenty hours a day."),
        new("Skunk", 600, "skunk_upper", "SKUNK", "skunk_fact", "Before it sprays, a skunk stamps its feet as a warning."),
        new("Hummingbird", 750, "hummingbird_upper", "HUMMINGBIRD", "hummingbird_fact", "Hummingbirds can fly backwards."),
        new("Dolphin", 1000, "dolphin_upper", "DOLPHIN", "dolphin_fact", "Dolphins sleep with one half of the brain at a time."),
        new("Sea Otter", 1500, "sea_otter_upper", "SEA OTTER", "sea_otter_fact", "A sea otter keeps its favourite stone in a pocket of skin."),
        new("Bear", 2000, "bear_upper", "BEAR", "bear_fact", "Below its white fur a polar bear's skin is black."),
    ];

    /// <summary>One for each month, in turn.</summary>
    public static IReadOnlyList<ZooTile> Monthly { get; } =
    [
        new("Monkey", 0, "monkey_upper", "MONKEY", "monkey_fact", "Some monkeys wash their food before they eat it."),
        new("Rabbit", 0, "rabbit_upper", "RABBIT", "rabbit_fact", "A happy rabbit leaps into the air and twists on its way."),
        new("Ant", 0, "ant_upper", "ANT", "ant_fact", "Ants have no ears. They feel sounds with their legs."),
        new("Snake", 0, "snake_upper", "SNAKE", "snake_fact", "Snakes smell with their tongues."),
        new("Beaver", 0, "beaver_upper", "BEAVER", "beaver_fact", "A beaver can stay under water for a quarter of an hour."),
        new("Snail", 0, "snail_upper", "SNAIL", "snail_fact", "A snail has thousands of teeth, all of them on its tongue."),
        new("Flamingo", 0, "flamingo_upper", "FLAMINGO", "flamingo_fact", "Flamingos hatch grey. Their food turns them pink."),
        new("Woodpecker", 0, "woodpecker_upper", "WOODPECKER", "woodpecker_fact", "A woodpecker's tongue is so long that it winds around its skull."),
        new("Horse", 0, "horse_upper", "HORSE", "horse_fact", "Horses can sleep standing up."),
        new("Lizard", 0, "lizard_upper", "LIZARD", "lizard_fact", "Some lizards are fast enough to run across water."),
        new("Fox", 0, "fox_upper", "FOX", "fox_fact", "A fox hears a mouse under deep snow."),
        new("Moose", 0, "moose_upper", "MOOSE", "moose_fact", "Moose dive for the plants at the bottom of a lake."),
        new("Pig", 0, "pig_upper", "PIG", "pig_fact", "Pigs have learned to play a video game with a joystick."),
        new("Goat", 0, "goat_upper", "GOAT", "goat_fact", "A goat's pupils are rectangles."),
        new("Rooster", 0, "rooster_upper", "ROOSTER", "rooster_fact", "A rooster's ears close when it crows: it would deafen itself."),
        new("Bat", 0, "bat_upper", "BAT", "bat_fact", "A small bat can catch hundreds of insects in an hour."),
        new("Squirrel", 0, "squirrel_upper", "SQUIRREL", "squirrel_fact", "Squirrels pretend to bury nuts when somebody is watching."),
        new("Rat", 0, "rat_upper", "RAT", "rat_fact", "Tickled rats giggle, but too high for us to hear."),
    ];
}
