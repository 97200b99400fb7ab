namespace Playhouse.Games.Boats;

/// <summary>Who lives at the water line.</summary>
internal static class SurfaceAnimals
{
    public static IEnumerable<GenerablObjects> OnTheWay() => [];
}
