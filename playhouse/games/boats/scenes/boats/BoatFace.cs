using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What a boat's face, or that of her duck or parrot, makes of the way in which she moves.</summary>
internal sealed record BoatFace(Clip Calm, params (string Way, Clip Clip)[] Ways)
{
    private static readonly Clip _calm = Loop("calm", 5, [Blinks(1.3f, 3.9f, 4.2f)]);

    /// <summary>Holds her breath below, cheers in the air and on the way, and is wary of going backwards.</summary>
    public static BoatFace Usual { get; } = new(_calm,
        (BoatMoves.Bottom, Loop("holds her breath", 3, Show("mouth", (0, "full")), Show("lids", (0, "closed"), (0.9f, "half"), (1.9f, "closed")))),
        (BoatMoves.Air, Loop("cheers", 2, Show("mouth", (0, "open")), Show("lids", (0, "open")))),
        (BoatMoves.Reverse, Loop("is wary", 2, Show("mouth", (0, "smile")), Show("lids", (0, "half")))),
        (BoatMoves.FastMoving, Loop("laughs", 4, Show("mouth", (0, "open")), Blinks(1.1f, 3.1f))));

    /// <summary>She is at home below.</summary>
    public static BoatFace Diver { get; } = new(Loop("calm", 5, Show("mouth", (0, "smile")), Blinks(1.3f, 3.9f, 4.2f)),
        (BoatMoves.Bottom, Loop("is at home", 4, Show("mouth", (0, "open")), Blinks(2.1f))),
        (BoatMoves.Air, Loop("is amazed", 2, Show("mouth", (0, "open")), Show("lids", (0, "open")))),
        (BoatMoves.Reverse, Loop("is wary", 2, Show("mouth", (0, "smile")), Show("lids", (0, "half")))),
        (BoatMoves.FastMoving, Loop("laughs", 4, Show("mouth", (0, "open")), Blinks(1.1f, 3.1f))));

    public static Clip Loop(string name, float seconds, params ReadOnlySpan<ClipItem> items) => new(name, seconds, items) { Loops = true };

    private static ClipItem Blinks(params float[] times) =>
        Show("lids", [(0, "open"), .. times.SelectMany(time => ((float, string?)[])[(time, "closed"), (time + 0.14f, "open")])]);
}
