namespace Playhouse.Games.AnimalMixing;

/// <summary>A picture nearly as high as it is wide, on which some things stand elsewhere.</summary>
internal static class NarrowScreen
{
    private const float WidestAspect = 1.4f;

    public static bool IsSeenBy(Camera? camera) => camera is { Aspect: <= WidestAspect };
}
