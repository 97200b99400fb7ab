namespace Playhouse.Games.Boats;

/// <summary>Who lives below the water.</summary>
internal static class DeepAnimals
{
    public static IEnumerable<GenerablObjects> OnTheWay() => [];
}
