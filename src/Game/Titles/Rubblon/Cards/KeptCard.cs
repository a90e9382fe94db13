using Game;

namespace Rubblon;

/// <summary>A card that the player has asked for and not yet collected. It is kept from before it is paid for: after a lost answer or a restart the same card comes back, with the same cells open.</summary>
/// <param name="Delivery">Its own name, by which the service knows it again.</param>
/// <param name="Entries">What it costs.</param>
/// <param name="Opened">A bit for each cell.</param>
sealed record KeptCard(string Delivery, RubblonGameType Type, int Entries, int Opened = 0)
{
    const string Key = "rvk_card";

    public static KeptCard? Current
    {
        get => Json.Read<KeptCard>(SecretPreferences.GetString(Key));
        set
        {
            if (value == null)
                SecretPreferences.DeleteKey(Key);
            else
                SecretPreferences.SetString(Key, Json.Write(value));
            PreferenceSaver.SavePlayerPrefs();
        }
    }

    public static KeptCard New(RubblonGameType type) => new(Guid.NewGuid().ToString("N"), type, RubblonGameController.RubblonCardCost(type));

    /// <summary>Lays out the same card each time.</summary>
    public Random Random() => new(Convert.ToInt32(Delivery[..8], 16));
}
