namespace Playhouse.Games.Planes;

/// <summary>The photo after a landing, and the ways on from there.</summary>
internal static class FlightEnd
{
    public static void Add(SceneObject root)
    {
    }
}
