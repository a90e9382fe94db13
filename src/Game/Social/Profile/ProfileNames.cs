/*
 * Holds the two word lists from which SocialManager.GetRandomProfileName builds a name: one
 * adjective and one noun, drawn independently and joined by a space. The result is stored as it is
 * drawn, without passing through MyProfile.Clean, so a word added here must be acceptable by
 * itself and beside each word of the other list. Neither list may become empty, since the draw
 * indexes straight into it.
 */
namespace Game;

/// <summary>What the names of players who haven't chosen one are made of.</summary>
static class ProfileNames
{
    /// <summary>
    /// The longest words here have 9 letters and the longest noun has 10, so a drawn name takes at
    /// most 20 characters with its space, as in "Sprightly Highroller". A longer word raises that
    /// limit.
    /// </summary>
    public static readonly string[] Adjectives =
    [
        "Clever", "Charming", "Lucky", "Blessed", "Upscale", "Opulent", "Likable", "Sweet", "Alluring", "Magnetic", "Golden", "Elite", "Brainy",
        "Brilliant", "Handsome", "Pretty", "Foxy", "Savvy", "Pro", "Wise", "Witty", "Smart", "Sprightly", "Slick", "Cunning", "Subtle", "Bright",
        "Crazy", "Cuddly", "Racy", "Spicy", "Slinky", "Warm", "Cool", "Smooth", "Smarmy", "Wintry", "Tranquil", "Dreamy", "Liberal", "Carefree",
        "Sparkly", "Exotic", "Tender", "Wild", "Daring", "Loving", "Poetic", "Gentle", "Romantic", "Ardent", "Sultry", "Fervent", "Devout", "Pious",
        "Hearty", "Eager", "Fiery", "Wishful", "Heated", "Zealous", "Fierce", "Strong", "Powerful", "Earnest", "Keen", "Bold", "Stormy", "Untamed",
        "Mighty", "Neon", "Flying", "Tricky", "Sturdy", "Zen", "Rosy", "Flowery", "Major", "Cosmic", "Blazing", "Mega", "Delicate", "Elegant",
        "Fragile", "Rare", "Soft", "Profound", "Flawless", "Fine", "Great", "Grand", "Superior", "Lovely", "Ornate", "Dapper", "Stylish", "Noble",
        "Chic", "Classy", "Jazzy", "Nifty", "Trendy", "Dashing", "Ritzy", "Sassy", "Showy",
    ];

    /// <summary>
    /// "Player" is also the text of SocialManager.NoName, but a drawn name has an adjective before
    /// it, so it can't be mistaken for a missing one.
    /// </summary>
    public static readonly string[] Nouns =
    [
        "Gambler", "Cowgirl", "Cowboy", "Mistress", "Master", "Captain", "Momma", "Papa", "Alien", "Artist", "Guru", "Maestro", "Savant", "Maven",
        "Mermaid", "Merman", "Angel", "Wrangler", "Officer", "King", "Queen", "Soldier", "Winner", "Coach", "Viking", "Elf", "Lioness", "Puma",
        "Warrior", "Ruler", "Chief", "Highroller", "Biker", "Gangster", "Princess", "Prince", "Jester", "Joker", "Pioneer", "Goddess", "Mayor",
        "Player", "Aardvark", "Alpaca", "Llama", "Badger", "Dolphin", "Unicorn", "Koala", "Coyote", "Falcon", "Goose", "Jackal", "Jaguar", "Magpie",
        "Panther", "Wizard", "Raven", "Seahorse", "Swan", "Bandit", "Heiress", "Prodigy", "Egghead", "Celeb", "Hotshot", "Superstar", "Aviator",
        "Magnate", "Bigwig", "Hero", "Daredevil", "Heroine", "Pirate", "Outlaw", "Pilgrim", "Settler", "Jewel", "Duke", "Baron", "Dame", "Lady",
        "Knight", "Admiral", "Deacon", "Diva", "Mystic", "Saint", "Sister", "Prophet", "Lotus", "Pharaoh", "Turtle", "Bunny", "Mogul", "Tycoon",
        "Empress", "Czar", "Butterfly", "Ladybug",
    ];
}
