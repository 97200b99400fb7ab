using Playhouse.Shell;
using static Playhouse.Shell.IslandType;

namespace Playhouse.Games.Planes;

/// <summary>Whom one meets between the road and the stars, and in which worlds.</summary>
internal static class Encounters
{
    public static IEnumerable<Encounter> All => [.. Worlds.Select(static met => met.Friend), .. Everywhere, .. AmongStars];

    /// <summary>High above all worlds.</summary>
    public static Encounter[] AmongStars => [StarPictures.Friend, Asteroids.Field, Asteroids.Falling];

    public static IEnumerable<Encounter> In(IslandType world) =>
        [.. Worlds.Where(met => met.Homes.Contains(world)).Select(static met => met.Friend), .. Everywhere];

    /// <summary>Each at home in its first world, and a guest in the others.</summary>
    private static (Encounter Friend, IslandType[] Homes)[] Worlds =>
    [
    ];

    private static Encounter[] Everywhere =>
    [
    ];
}
