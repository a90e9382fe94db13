/*
 * Animates the letters, both when they are mixed and when they first come up. Shuffle changes the
 * order at once and then moves the tiles in two steps, into a pile and, through Spread, out to the
 * new places. Until the second step ends, isShuffling keeps touches from finding letters and
 * resizing from setting tiles down.
 */
using static Game.AudioDefinition;

namespace Game;

public sealed partial class LetterWheel
{
    const float PileRadius = 15;
    const int Whirl = 720;

    /// <summary>Mixes the letters: they whirl into a pile and out to their new places.</summary>
    public void Shuffle()
    {
        if (TutorialManager.IsShowing || isShuffling || letterTexts.Count != indexes.Count || letterTexts.Count < 2)
            return;
        isShuffling = true;
        // The order changes before anything moves, so TileAt already gives each new place its
        // tile, and TellOrder must follow to keep the preview in step.
        indexes = WheelOrder.Other(indexes, tileStrings, AnswersOf(GameController.instance?.gameLevel));
        TellOrder();
        ButtonSound.PlaySound();
        AudioController.Sounds?.PlayGeneralSound(GeneralClip.ShuffleWords);
        if (!PlayMode.Current.IsApart)
            GameController.instance?.ShufflesUsed += 1;
        MoveAll(_ => new(Between(-PileRadius, PileRadius), Between(-PileRadius, PileRadius)), () => Random.Shared.Next(-Whirl, Whirl), 0, Ease.InQuad, Spread);
    }

    /// <summary>
    /// Letters take 0.12 to 0.2 seconds into the pile, and up to 0.2 more on the way out, so they
    /// arrive apart. Only then may the next shuffle begin.
    /// </summary>
    void Spread() => MoveAll(p => letterLocalPositions[p], () => Between(-Tilt, Tilt), 0.2f, Ease.OutQuad, () => isShuffling = false);

    /// <summary>Each letter takes its own time; the last one to arrive goes on.</summary>
    void MoveAll(Func<int, Vector2> place, Func<float> angle, float longer, Ease ease, Action then)
    {
        var moves = new Sequence().On(Object);
        for (var p = 0; p < letterTexts.Count; p++)
        {
            var (tile, seconds) = (TileAt(p).Object, Between(0.12f, 0.2f) + Between(0, longer));
            moves.Insert(0, tile.MoveTo(place(p), seconds).Ease(ease));
            moves.Insert(0, tile.TurnTo(angle(), seconds).Ease(ease));
        }
        // Runs once for the whole sequence, after its longest move, not for each letter.
        moves.Then(then);
    }

    /// <summary>The letters come up one after the other.</summary>
    void Enter()
    {
        // The first letter waits 0.1 seconds and each next one 0.05 more; the fifth starts at 0.3.
        for (var p = 0; p < letterTexts.Count; p++)
            TileAt(p).Enter(0.1f + 0.05f * p);
    }

    static float Between(float low, float high) => float.Lerp(low, high, Random.Shared.NextSingle());
}
