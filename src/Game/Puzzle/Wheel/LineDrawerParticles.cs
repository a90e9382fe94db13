using System.Collections;

namespace Game;

/// <summary>A small burst over each letter of a word that was found.</summary>
public sealed class LineDrawerParticles : Component
{
    public ParticleEffect particleSystem = null!;

    public void Play(IReadOnlyList<Vector2> selectedPositions)
    {
        foreach (var position in selectedPositions)
            PlayAt(position);
    }

    /// <summary>One letter a frame.</summary>
    public void PlayInSequence(IReadOnlyList<Vector2> selectedPositions) => StartRoutine(PlayEach(selectedPositions));

    IEnumerator PlayEach(IReadOnlyList<Vector2> positions)
    {
        foreach (var position in positions)
        {
            PlayAt(position);
            yield return null;
        }
    }

    void PlayAt(Vector2 position) => particleSystem.PlayOn(Object, Object.FromScreen(position));
}
