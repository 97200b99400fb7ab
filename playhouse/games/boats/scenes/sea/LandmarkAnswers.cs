/*
 * Builds the short clips that parts play when touched. Landmarks picks one by the part's name,
 * puts it on a layer above the drawing's own life and plays it from the start at each touch. Each
 * key begins with its time, and each clip ends in the pose of rest, so that the blend back to
 * stillness shows no jump.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>How the parts of coasts and islands answer a touch, about their own pivots.</summary>
internal static class LandmarkAnswers
{
    /// <summary>
    /// The lean is over at 1, before the clip ends. It stays within 2.5 degrees, as whole mountains
    /// and lighthouses use it.
    /// </summary>
    public static Clip Greets(string part) => new("greets", 1.2f,
        Stretch(part, (0, 1), (0.1f, 0.93f), (0.28f, 1.05f), (0.46f, 0.98f), (0.65f, 1.01f), (0.85f, 1)),
        Turn(part, (0, 0), (0.2f, 2.5f), (0.45f, -2), (0.7f, 1), (1, 0)));

    /// <summary>
    /// Width and height change against each other at the turning points of the sway.
    /// </summary>
    public static Clip Rustles(string part) => new("rustles", 1.1f,
        Turn(part, (0, 0), (0.12f, 5), (0.34f, -4), (0.56f, 3), (0.8f, -1.5f), (1.1f, 0)),
        Scale(part, (0, 1, 1), (0.12f, 1.03f, 0.95f), (0.34f, 0.98f, 1.04f), (0.7f, 1, 1)));

    /// <summary>
    /// Only the scale changes, mostly in width, so falling water swells without tilting.
    /// </summary>
    public static Clip Falls(string part) => new("falls", 0.9f,
        Scale(part, (0, 1, 1), (0.12f, 1.2f, 0.97f), (0.4f, 0.93f, 1.02f), (0.9f, 1, 1)));

    /// <summary>
    /// The scale shares its times with the swings up to 0.7, so the cloth is widest at the far
    /// right or left of each second swing.
    /// </summary>
    public static Clip Flutters(string part) => new("flutters", 1.1f,
        Turn(part, (0, 0), (0.1f, 20), (0.3f, -16), (0.5f, 11), (0.7f, -7), (0.9f, 3), (1.1f, 0)),
        Scale(part, (0, 1, 1), (0.1f, 1.25f, 0.85f), (0.3f, 0.85f, 1.1f), (0.5f, 1.15f, 0.93f), (0.7f, 0.95f, 1.03f), (1.1f, 1, 1)));

    /// <summary>The door opens, and somebody looks out.</summary>
    public static Clip Opens(string house) => new("opens", 2.4f,
        Scale($"{house}/door", (0, 1, 1), (0.25f, 0.16f, 1.04f), (1.9f, 0.16f, 1.04f), (2.2f, 1, 1)),
        Stretch(house, (0, 1), (0.1f, 0.95f), (0.25f, 1.03f), (0.45f, 1), (2.2f, 1), (2.28f, 0.98f), (2.4f, 1)));

    /// <summary>
    /// Equal keys hold the head at 16 degrees from 0.4 to 1.5.
    /// </summary>
    public static Clip Yawns(string head) => new("yawns", 2.2f,
        Turn(head, (0, 0), (0.4f, 16), (1.5f, 16), (2.2f, 0)),
        Scale(head, (0, 1, 1), (0.5f, 1.06f, 1.1f), (1.4f, 1.06f, 1.1f), (2, 1, 1)));

    /// <summary>
    /// Overshoots less each time: 0.78, 1.12, 0.94, 1.03, then 1.
    /// </summary>
    public static Clip Squashes(string part) => new("squashes", 0.6f,
        Stretch(part, (0, 1), (0.1f, 0.78f), (0.24f, 1.12f), (0.36f, 0.94f), (0.48f, 1.03f), (0.6f, 1)));

    /// <summary>
    /// Turns only, each swing smaller than the last.
    /// </summary>
    public static Clip Wobbles(string part) => new("wobbles", 1.1f,
        Turn(part, (0, 0), (0.12f, 8), (0.32f, -6.5f), (0.52f, 4.5f), (0.72f, -3), (0.9f, 1.5f), (1.1f, 0)));

    /// <summary>
    /// Hops of 0.24, 0.11 and 0.04 land at 0.52, 0.82 and 1.02. Each squash follows its landing by
    /// 0.02 or 0.03, so both lists of times must change together.
    /// </summary>
    public static Clip Bounces(string part) => new("bounces", 1.2f,
        Lift(part, Key.Corner(0.08f, 0), (0.3f, 0.24f), Key.Corner(0.52f, 0), (0.67f, 0.11f), Key.Corner(0.82f, 0), (0.92f, 0.04f),
            Key.Corner(1.02f, 0)),
        Stretch(part, (0, 1), (0.06f, 0.8f), (0.14f, 1.12f), (0.3f, 1), (0.5f, 1.08f), (0.55f, 0.82f), (0.66f, 1.02f), (0.8f, 1.04f),
            (0.85f, 0.9f), (0.95f, 1), (1.04f, 0.96f), (1.2f, 1)));

    /// <summary>Begins with a full turn behind it, so that what turns to the right already doesn't turn back.</summary>
    public static Clip Spins(string part) => new("spins", 1,
        Turn(part, (0, -360), (0.85f, -720)),
        Scale(part, (0, 1), (0.16f, 0.95f), (0.45f, 1.1f), (0.8f, 1)));
}
