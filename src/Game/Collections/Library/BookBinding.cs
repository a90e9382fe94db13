/*
 * Gives each collection of books its look, found by the collection's name. Of searches a fixed
 * table and makes a general binding for a name that is not there, so callers need no null check.
 * Name is localized anew at each read instead of being stored.
 */
using SkiaSharp;

namespace Game;

/// <summary>How the books of a collection are bound: its colour, its emblem, and its name in the player's language.</summary>
/// <param name="Icon">Of the icons folder.</param>
public sealed record BookBinding(string Collection, SKColor Color, string Icon, string Key, string Text)
{
    /// <summary>
    /// The first text must equal the catalogue's collection name letter for letter, capitals
    /// included, since Of compares with ==. A collection without a row here still works, but with
    /// the general colour and icon.
    /// </summary>
    static readonly BookBinding[] all =
    [
        new("Bedtime Stories", "#4C5FC4", "moon", "collection_bedtime", "Bedtime Stories"),
        new("Big Questions", "#7A4FB0", "owl", "collection_questions", "Big Questions"),
        new("City Streets", "#4F6D7A", "umbrella", "collection_city", "City Streets"),
        new("Detectives at Work", "#A3542B", "magnifier", "collection_detectives", "Detectives at Work"),
        new("Ghosts and Shadows", "#463A63", "candle", "collection_ghosts", "Ghosts and Shadows"),
        new("Into the Wild", "#3B7D46", "wolf", "collection_wild", "Into the Wild"),
        new("Love and Manners", "#C24A6B", "rose", "collection_love", "Love and Manners"),
        new("Myths and Legends", "#B07A1E", "dragon", "collection_myths", "Myths and Legends"),
        new("On the Stage", "#A62D3C", "theatre", "collection_stage", "On the Stage"),
        new("Out to Sea", "#1F6F96", "anchor", "collection_sea", "Out to Sea"),
        new("Swords and Heroes", "#8A3A24", "swords", "collection_heroes", "Swords and Heroes"),
        new("Worlds to Come", "#1D8079", "rocket", "collection_worlds", "Worlds to Come"),
    ];

    /// <summary>
    /// Lets the table write its colours as hex text.
    /// </summary>
    BookBinding(string collection, string color, string icon, string key, string text) : this(collection, Palette.Hex(color), icon, key, text) { }

    public string Name => Localization.Localize(Key, Text);

    /// <summary>
    /// For an unknown collection the name serves as both key and text, so "Old Maps" is looked up
    /// under that key with "Old Maps" as its default.
    /// </summary>
    public static BookBinding Of(string collection) =>
        Array.Find(all, binding => binding.Collection == collection) ?? new(collection, Palette.Hex("#5B5F78"), "book", collection, collection);
}
