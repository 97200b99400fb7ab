namespace Playhouse.Games.Vehicles;

/// <summary>How a part of a vehicle goes to and fro.</summary>
/// <param name="Move">Writes the part's keys into a clip.</param>
/// <param name="Ends">One pair for each way in which the vehicle moves.</param>
internal sealed record Swing(string Part, Func<string, Key[], ClipItem> Move, (float From, float To)[] Ends)
{
    /// <summary>How often in a round.</summary>
    public int Times { get; init; } = 1;

    /// <summary>In degrees about its pivot, to the left.</summary>
    public static Swing Turn(string part, params (float From, float To)[] ends) =>
        new(part, static (part, keys) => Clip.Turn(part, keys), ends);

    /// <summary>Up and down, in units of the drawing.</summary>
    public static Swing Lift(string part, params (float From, float To)[] ends) =>
        new(part, static (part, keys) => Clip.Lift(part, keys), ends);

    /// <summary>Its height, 1 being as drawn.</summary>
    public static Swing Grow(string part, params (float From, float To)[] ends) =>
        new(part, static (part, keys) => Clip.Scale(part, Array.ConvertAll(keys, key => key with { X = 1 })), ends);

    /// <summary>In both directions, 1 being as drawn.</summary>
    public static Swing Scale(string part, params (float From, float To)[] ends) =>
        new(part, static (part, keys) => Clip.Scale(part, keys), ends);

    public ClipItem In(int way, float round) => Move(Part, Clip.ToAndFro(round, Times, Ends[way].From, Ends[way].To));
}
