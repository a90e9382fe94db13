/*
 * Builds the keyframe tables for the moods that pets share, each an Animation stored under the
 * mood's name. A row names a part of the figure, a channel and its keys, each a time followed by a
 * value; times rise within a row and start anew for each mood. Movement comes from rows with
 * changing values, while Active rows switch pieces on with 1 and off with 0, as when Hungry hides
 * Mouth and shows Pout. Only the ear rows depend on the argument of For, through a sign worked out
 * once before the tables are made.
 */
using Engine;

namespace Pets;

/// <summary>What pets do, alike for all: "Idle", "Hungry", "Happy", "Eat" and "Sleep".</summary>
static class PetMoods
{
    /// <param name="earsHang">Then outwards is the other way round.</param>
    public static Dictionary<string, Animation> For(bool earsHang)
    {
        // Multiplies the ear angles below, so that one set of tables serves both kinds of ears.
        // Hungry starts EarL at 17 and EarR at -17 for upright ears; with earsHang the same keys
        // give -17 and 17. A new ear key needs the factor too, or hanging ears would turn inwards
        // where upright ones turn outwards. Keys at 0 can do without it, since the sign changes
        // nothing there. In Hungry, Happy and Eat the two ears mirror each other, so a change to
        // one row calls for the opposite in the other; Idle moves them separately.
        var ear = earsHang ? -1 : 1;
        // Each call returns new tables. In Idle, Hungry and Sleep the rows of the body and face
        // end on the value they begin with, so these moods can repeat without a jump; the Z pieces
        // do jump back, but with Alpha at 0. Their rows start at 0, 0.8 and 1.6 and last 2.4 each,
        // so the last one ends at 4 with the mood. Some rows must change together: in Happy,
        // Shadow moves by -54 exactly when Pet moves by 54, and in Eat, Smiling comes on at 0.52
        // just as both eyes go off.
        return new()
        {
            ["Idle"] = new()
            {
                { "Body", Channel.ScaleY, (0, 1), (1, 1.025f), (2, 1), (3, 1.025f), (4, 1), (5, 1.025f), (6, 1) },
                { "Body", Channel.ScaleX, (0, 1), (1, 0.99f), (2, 1), (3, 0.99f), (4, 1), (5, 0.99f), (6, 1) },
                { "Head", Channel.Rotation, (0, 0), (1.1f, 0), (1.5f, 5), (2.6f, 4), (3.05f, -6), (4.2f, -5), (4.7f, 0), (6, 0) },
                { "Face", Channel.X, (0, 0), (1.1f, 0), (1.45f, -13), (2.6f, -12), (3, 13), (4.2f, 12), (4.6f, 0), (6, 0) },
                { "Face", Channel.Y, (0, 0), (1.2f, 0), (1.5f, 4), (2.7f, 4), (3, -3), (4.2f, -3), (4.6f, 0), (6, 0) },
                { "EyeL", Channel.ScaleY, (0.7f, 1), (0.77f, 0.06f), (0.88f, 1), (2.74f, 1), (2.81f, 0.06f), (2.92f, 1), (5.1f, 1), (5.17f, 0.06f), (5.28f, 1), (5.36f, 0.06f), (5.48f, 1) },
                { "EyeR", Channel.ScaleY, (0.7f, 1), (0.77f, 0.06f), (0.88f, 1), (2.74f, 1), (2.81f, 0.06f), (2.92f, 1), (5.1f, 1), (5.17f, 0.06f), (5.28f, 1), (5.36f, 0.06f), (5.48f, 1) },
                { "EarL", Channel.Rotation, (0, 0), (1.5f, 3 * ear), (2, 0), (3.4f, 0), (3.5f, 12 * ear), (3.62f, -2 * ear), (3.74f, 8 * ear), (3.9f, 0), (6, 0) },
                { "EarR", Channel.Rotation, (0, 0), (1.9f, 0), (2, -11 * ear), (2.12f, 2 * ear), (2.26f, 0), (3.1f, -4 * ear), (3.7f, 0), (6, 0) },
                { "Tail", Channel.Rotation, (0, 0), (0.5f, -9), (1, 7), (1.5f, -9), (2, 7), (2.5f, -6), (3, 4), (4, -3), (4.5f, 8), (5, -9), (5.5f, 7), (6, 0) },
            },
            ["Hungry"] = new()
            {
                { "Body", Channel.ScaleY, (0, 0.97f), (1.4f, 0.99f), (2.8f, 0.97f), (4.2f, 0.99f), (5.6f, 0.97f) },
                { "Head", Channel.Y, (0, -12), (2.7f, -13), (3.2f, -3), (4.6f, -4), (5.1f, -12), (5.6f, -12) },
                { "Head", Channel.Rotation, (0, 4), (1.4f, 6), (2.7f, 4), (3.2f, -4), (4.6f, -5), (5.1f, 3), (5.6f, 4) },
                { "Face", Channel.Y, (0, -11), (2.7f, -12), (3.2f, 9), (4.6f, 8), (5.1f, -10), (5.6f, -11) },
                { "EyeL", Channel.ScaleY, (0, 0.84f), (2.7f, 0.84f), (2.8f, 0.06f), (3, 1.04f), (4.7f, 1.04f), (4.8f, 0.06f), (4.95f, 0.84f), (5.6f, 0.84f) },
                { "EyeR", Channel.ScaleY, (0, 0.84f), (2.7f, 0.84f), (2.8f, 0.06f), (3, 1.04f), (4.7f, 1.04f), (4.8f, 0.06f), (4.95f, 0.84f), (5.6f, 0.84f) },
                { "EarL", Channel.Rotation, (0, 17 * ear), (2.7f, 18 * ear), (3.2f, 8 * ear), (4.6f, 9 * ear), (5.6f, 17 * ear) },
                { "EarR", Channel.Rotation, (0, -17 * ear), (2.7f, -18 * ear), (3.2f, -8 * ear), (4.6f, -9 * ear), (5.6f, -17 * ear) },
                { "ArmL", Channel.Rotation, (0, 26), (0.5f, 34), (1, 24), (1.5f, 34), (2, 24), (2.7f, 28), (5.6f, 26) },
                { "ArmR", Channel.Rotation, (0, -26), (0.5f, -18), (1, -30), (1.5f, -18), (2, -30), (2.7f, -26), (5.6f, -26) },
                { "Tail", Channel.Rotation, (0, -16), (5.6f, -16) },
                { "Brows", Channel.Active, (0, 1) },
                { "Mouth", Channel.Active, (0, 0) },
                { "Pout", Channel.Active, (0, 1) },
            },
            ["Happy"] = new()
            {
                { "Pet", Channel.Y, (0.12f, 0), (0.32f, 54), (0.52f, 0), (0.62f, 0), (0.82f, 54), (1.02f, 0), (1.4f, 0) },
                { "Shadow", Channel.Y, (0.12f, 0), (0.32f, -54), (0.52f, 0), (0.62f, 0), (0.82f, -54), (1.02f, 0) },
                { "Shadow", Channel.Scale, (0.12f, 1), (0.32f, 0.7f), (0.52f, 1), (0.62f, 1), (0.82f, 0.7f), (1.02f, 1) },
                { "Body", Channel.ScaleY, (0, 1), (0.12f, 0.88f), (0.28f, 1.08f), (0.56f, 0.87f), (0.78f, 1.08f), (1.06f, 0.9f), (1.25f, 1) },
                { "Body", Channel.ScaleX, (0, 1), (0.12f, 1.07f), (0.28f, 0.96f), (0.56f, 1.08f), (0.78f, 0.96f), (1.06f, 1.06f), (1.25f, 1) },
                { "Head", Channel.Rotation, (0, 0), (0.32f, 7), (0.6f, 0), (0.82f, -7), (1.2f, 0) },
                { "ArmL", Channel.Rotation, (0.08f, 0), (0.3f, -118), (0.56f, -70), (0.8f, -122), (1.06f, -60), (1.3f, 0) },
                { "ArmR", Channel.Rotation, (0.08f, 0), (0.3f, 118), (0.56f, 70), (0.8f, 122), (1.06f, 60), (1.3f, 0) },
                { "EarL", Channel.Rotation, (0, 0), (0.2f, 14 * ear), (0.4f, -16 * ear), (0.6f, 14 * ear), (0.9f, -16 * ear), (1.1f, 10 * ear), (1.35f, 0) },
                { "EarR", Channel.Rotation, (0, 0), (0.2f, -14 * ear), (0.4f, 16 * ear), (0.6f, -14 * ear), (0.9f, 16 * ear), (1.1f, -10 * ear), (1.35f, 0) },
                { "Tail", Channel.Rotation, (0, 0), (0.15f, 18), (0.3f, -18), (0.45f, 18), (0.6f, -18), (0.75f, 18), (0.9f, -18), (1.05f, 18), (1.25f, 0) },
                { "EyeL", Channel.Active, (0, 0) },
                { "EyeR", Channel.Active, (0, 0) },
                { "Smiling", Channel.Active, (0, 1) },
                { "Mouth", Channel.Active, (0, 0) },
                { "Grin", Channel.Active, (0, 1) },
                { "Grin", Channel.ScaleY, (0, 0.4f), (0.2f, 1.1f), (0.56f, 0.9f), (0.8f, 1.1f), (1.3f, 0.8f) },
            },
            ["Eat"] = new()
            {
                { "Bowl", Channel.Active, (0, 1) },
                { "Bowl", Channel.Scale, (0, 0.3f), (0.22f, 1.08f), (0.32f, 1), (3.2f, 1), (3.4f, 0.2f) },
                { "Food", Channel.Scale, (0, 1), (0.8f, 1), (1.1f, 0.86f), (1.6f, 0.7f), (2.1f, 0.5f), (2.6f, 0.12f), (3.4f, 0.1f) },
                { "Head", Channel.Y, (0, 0), (0.35f, 8), (0.7f, -78), (0.9f, -64), (1.1f, -80), (1.3f, -66), (1.5f, -82), (1.7f, -66), (1.9f, -84), (2.1f, -68), (2.3f, -86), (2.55f, -40), (2.8f, 0), (3.4f, 0) },
                { "Head", Channel.Rotation, (0, 0), (0.7f, -3), (1.1f, 4), (1.5f, -4), (1.9f, 4), (2.3f, -3), (2.8f, 0), (3.4f, 0) },
                { "Face", Channel.Y, (0, 0), (0.35f, -8), (0.7f, -16), (2.3f, -16), (2.8f, 4), (3.4f, 0) },
                { "Body", Channel.ScaleY, (0, 1), (0.7f, 0.95f), (2.4f, 0.95f), (2.8f, 1.03f), (3.4f, 1) },
                { "Body", Channel.ScaleX, (0, 1), (0.7f, 1.03f), (2.4f, 1.05f), (2.8f, 1), (3.4f, 1) },
                { "EarL", Channel.Rotation, (0.5f, 0), (0.8f, 8 * ear), (1.2f, 0), (1.6f, 8 * ear), (2, 0), (2.4f, 8 * ear), (2.8f, 0) },
                { "EarR", Channel.Rotation, (0.5f, 0), (0.8f, -8 * ear), (1.2f, 0), (1.6f, -8 * ear), (2, 0), (2.4f, -8 * ear), (2.8f, 0) },
                { "Tail", Channel.Rotation, (0, 0), (0.4f, 14), (0.7f, -14), (1, 14), (1.3f, -14), (1.6f, 14), (1.9f, -14), (2.2f, 14), (2.5f, -14), (2.9f, 10), (3.4f, 0) },
                { "EyeL", Channel.Active, (0, 1), (0.5f, 1), (0.52f, 0) },
                { "EyeR", Channel.Active, (0, 1), (0.5f, 1), (0.52f, 0) },
                { "Smiling", Channel.Active, (0, 0), (0.5f, 0), (0.52f, 1) },
                { "Mouth", Channel.ScaleY, (2.5f, 1), (2.65f, 0.3f), (2.8f, 1.2f), (2.95f, 0.3f), (3.1f, 1.2f), (3.3f, 1) },
            },
            ["Sleep"] = new()
            {
                { "Body", Channel.ScaleY, (0, 0.9f), (2, 0.95f), (4, 0.9f) },
                { "Body", Channel.ScaleX, (0, 1.04f), (2, 1.02f), (4, 1.04f) },
                { "Head", Channel.Y, (0, -26), (2, -20), (4, -26) },
                { "Head", Channel.Rotation, (0, 9), (2, 7), (4, 9) },
                { "Face", Channel.Y, (0, -12), (2, -10), (4, -12) },
                { "EarL", Channel.Rotation, (0, 9 * ear), (4, 9 * ear) },
                { "EarR", Channel.Rotation, (0, -9 * ear), (2.9f, -9 * ear), (3, -16 * ear), (3.12f, -9 * ear), (4, -9 * ear) },
                { "Tail", Channel.Rotation, (0, -12), (2, -9), (4, -12) },
                { "EyeL", Channel.Active, (0, 0) },
                { "EyeR", Channel.Active, (0, 0) },
                { "Dozing", Channel.Active, (0, 1) },
                { "Z1", Channel.Active, (0, 1) },
                { "Z1", Channel.X, (0, 0), (2.4f, 34) },
                { "Z1", Channel.Y, (0, 0), (2.4f, 96) },
                { "Z1", Channel.Alpha, (0, 0), (0.4f, 1), (1.6f, 1), (2.4f, 0) },
                { "Z2", Channel.Active, (0, 1) },
                { "Z2", Channel.X, (0.8f, 0), (3.2f, 46) },
                { "Z2", Channel.Y, (0.8f, 0), (3.2f, 104) },
                { "Z2", Channel.Alpha, (0.8f, 0), (1.2f, 1), (2.4f, 1), (3.2f, 0) },
                { "Z3", Channel.Active, (0, 1) },
                { "Z3", Channel.X, (1.6f, 0), (4, 58) },
                { "Z3", Channel.Y, (1.6f, 0), (4, 112) },
                { "Z3", Channel.Alpha, (1.6f, 0), (2, 1), (3.2f, 1), (4, 0) },
            },
        };
    }
}
