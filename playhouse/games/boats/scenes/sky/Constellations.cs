using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The constellations above the sea.</summary>
internal static class Constellations
{
    private const float Scale = 0.78f;

    /// <summary>The names of the drawings, each with its stars in the order in which the line goes through them.</summary>
    private static readonly (string Name, string Stars)[] _all = [("bear", "fedibcahgf"), ("fish", "abcdefga"), ("ship", "dghebacd")];

    public static Template[] AsTemplates() => [.. _all.Select(static one => new Template(one.Name, () =>
        Constellation.Make(one.Name, one.Stars, Scale, SeaSortingOrders.Stars, sound: "star-chime", new ConstellationFade())))];
}
