/*
 * Offers one looping clip in which the outer flame beats three times a round and the inner five,
 * so they seldom agree.
 */
namespace Playhouse.Games.Cars;

/// <summary>How a drawn flame moves.</summary>
internal static class Fire
{
    private const float Round = 0.6f;

    public static Clip Flicker { get; } = new("flickers", Round,
        Clip.Scale("outer", Clip.ToAndFro(Round, 3, (0.85f, 0.95f), (1.1f, 1.05f))),
        Clip.Scale("inner", Clip.ToAndFro(Round, 5, (0.7f, 0.9f), (1.1f, 1))))
    {
        Loops = true,
    };
}
