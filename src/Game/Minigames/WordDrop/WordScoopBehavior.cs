/*
 * Builds one scoop and moves it down. View makes the picture for the flavour, puts the component
 * and its label on it and fits the word to the room; after that the owner calls Fall with the
 * seconds that have passed.
 */
using Game;

namespace QMB.Minigames.WordDrop;

/// <summary>A scoop with a word that falls through the field.</summary>
sealed class WordScoopBehavior : Component
{
    const float Room = 270, Largest = 76;

    public Label Text { get; } = EvenWords.Word();

    public bool IsCorrect { get; private init; }

    /// <summary>Of its picture.</summary>
    public string Flavour { get; private init; } = "";

    /// <summary>In points a second.</summary>
    public float Speed { get; init; }

    public static WordScoopBehavior View(string word, bool isCorrect, string flavour, float speed)
    {
        var scoop = new WordScoopBehavior { IsCorrect = isCorrect, Flavour = flavour, Speed = speed };
        scoop.Text.Text = word;
        var view = MinigamePictures.View(flavour).Named("Scoop");
        view.Add(scoop);
        view.Add(scoop.Text.Object.At(0, -8));
        EvenWords.Fit([scoop.Text], Room, Largest);
        return scoop;
    }

    /// <summary>
    /// Y counts upward, so a Speed of 200 over half a second takes 100 off it.
    /// </summary>
    public void Fall(float seconds) => Object.Y -= Speed * seconds;
}
