/*
 * Makes the sheep in an island's drawing answer a touch with a bleat and two hops, and nod when
 * idle. Wake looks for the part by its name below the island's figure, so an island without a
 * figure ends in a null reference.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A sheep that stands high above the fjord.</summary>
internal static class Sheep
{
    /// <summary>
    /// The second hop is about half as high as the first, 0.14 after 0.3.
    /// </summary>
    private static readonly Clip _hops = new("hops", 0.9f,
        Lift(Middle, (0, 0), (0.18f, 0.3f), (0.36f, 0), (0.52f, 0.14f), (0.66f, 0)),
        Turn(Middle, (0, 0), (0.18f, 10), (0.36f, -8), (0.6f, 0)));

    private static readonly Clip _nods = new("nods", 0.8f, Turn(Middle, (0, 0), (0.2f, -9), (0.4f, 3), (0.6f, -6), (0.8f, 0)));

    /// <param name="island">Its drawing has the sheep.</param>
    public static void Wake(SceneObject island) => island.GetBelow<Figure>()!.Part("sheep").Add(new TouchReaction
    {
        _sound = Content.Sound("baa"),
        _movement = _hops,
        _idle = _nods,
    });
}
