/*
 * Builds two bags that differ in their drawing, the things in them and their sounds. Each item
 * carries a template that calls Make, which hangs a bag from SkyThing and five waypoints below one
 * common place. The bags share the machine Moves, whose hit clip makes the things in the bag hop.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Bags that sail down on a parachute. What is in them flies behind the plane that catches one.</summary>
internal static class Bags
{
    /// <summary>The way of a bag, to and fro past the place at which the plane is expected.</summary>
    private static readonly Vector3[] _way = [(0.8f, 2), (-0.8f, 0.8f), (0.8f, -0.4f), (-0.6f, -1.5f), (0.2f, -2.4f)];

    public static SpawnItem Hearts => Bag("bag-of-hearts", "trail-heart", "bag-hearts");

    public static SpawnItem Planets => Bag("bag-of-planets", "trail-planet", "bag-planets");

    /// <summary>
    /// Each thing hops twice, the second time about half as high: thing-2 rises to 0.6 and then
    /// 0.3. They start at 0, 0.1 and 0.05 seconds, so they do not move as one, and the last is down
    /// at 1.2, before the clip ends at 1.4.
    /// </summary>
    private static AnimatorMachine Moves { get; } = ReactingToHits(
        Rest(2.6f, Sways(Middle, 2.6f, 5), Sways("bag", 1.3f, 3), Blinks(1.4f)),
        new Clip("opens", 1.4f, Squeezes("parachute"), Squeezes("bag", 0.05f),
            Lift("thing-1", (0, 0), (0.25f, 0.5f), (0.6f, 0), (0.85f, 0.25f), (1.1f, 0)),
            Lift("thing-2", (0.1f, 0), (0.35f, 0.6f), (0.7f, 0), (0.95f, 0.3f), (1.2f, 0)),
            Lift("thing-3", (0.05f, 0), (0.3f, 0.45f), (0.65f, 0), (0.9f, 0.2f), (1.15f, 0))));

    private static SpawnItem Bag(string drawing, string things, string sound) =>
        new(new Template(drawing, () => Make(drawing, things, sound)));

    private static SceneObject Make(string drawing, string things, string sound)
    {
        var place = new SceneObject(drawing);
        var bag = SkyThing.Make(drawing, (2.2f, 3), Moves);
        bag.AnswersHits(HeroAnimationType.Happy, sound);
        // One name gives three assets: "trail-heart" leads to the pictures "trail-heart-a" and
        // "trail-heart-b" and to the sound "trail-heart".
        bag.Add(new ParticleSpriteChange
        {
            sprites = [Content.Art($"{things}-a"), Content.Art($"{things}-b")],
            sound = Content.Sound(things),
        });
        // The points are children of the place, beside the bag. Below the bag they would move
        // along with it, and it could not reach them.
        var points = new Transform[_way.Length];
        for (var i = 0; i < points.Length; i++)
            points[i] = place.Add($"Point {i + 1}", _way[i]).Transform;
        bag.Add(new PathWaypoints { _wayPoints = points });
        // Starts one unit above the first waypoint, which is at height 2; from there the way leads
        // down to -2.4.
        place.Add(bag, at: (0, 3));
        return place;
    }
}
