using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What a boat's face, or that of her duck or parrot, makes of how she moves.</summary>
/// <param name="Moods">Of those whose way is set the last one holds.</param>
internal sealed record BoatFace(Clip Calm, params (string Way, Clip Clip)[] Moods)
{
    private static readonly Clip _calm = Loop("calm", 5, Mouth("smile"), Blinks(1.3f, 3.9f, 4.2f));

    /// <summary>As she drifts along.</summary>
    private static readonly Clip _hums = Loop("hums", 3,
        Show("mouth", (0, "smile"), (0.7f, "open"), (1, "smile"), (1.3f, "open"), (2.1f, "smile")), Blinks(0.5f, 2.4f));

    private static readonly Clip _merry = Loop("merry", 4, Mouth("open"), Blinks(1.1f, 3.1f));
    private static readonly Clip _wary = Loop("wary", 2, Mouth("smile"), Show("lids", (0, "half")));
    private static readonly Clip _amazed = Loop("amazed", 2, Mouth("open"), Show("lids", (0, "open")));

    private static readonly Clip _breathless = Loop("holds her breath", 3,
        Mouth("full"), Show("lids", (0, "closed"), (0.9f, "half"), (1.9f, "closed")));

    public static BoatFace Usual { get; } = In(below: _breathless);

    /// <summary>She is at home below.</summary>
    public static BoatFace Diver { get; } = In(below: _merry);

    /// <summary>To be lifted or to fall amazes her, to fly is fun.</summary>
    private static BoatFace In(Clip below) => new(_calm,
        (BoatMoves.LowMoving, _hums), (BoatMoves.FastMoving, _merry), (BoatMoves.Reverse, _wary),
        (BoatMoves.Air, _amazed), (BoatMoves.AirFast, _merry), (BoatMoves.Bottom, below));

    private static Clip Loop(string name, float seconds, params ReadOnlySpan<ClipItem> items) => new(name, seconds, items) { Loops = true, Spreads = true };

    private static ClipItem Mouth(string variant) => Show("mouth", (0, variant));

    private static ClipItem Blinks(params float[] times) =>
        Show("lids", [(0, "open"), .. times.SelectMany(time => ((float, string?)[])[(time, "closed"), (time + 0.14f, "open")])]);
}
