using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A warm nest, in which eggs hatch.</summary>
internal static class EggNest
{
    private const float Seat = 0.2f;

    /// <summary>Where the eggs lie, from the middle of the nest.</summary>
    private static readonly float[] _places = [-0.62f, 0, 0.62f];

    public static SceneObject Make()
    {
        var nest = IslandProp.Make("egg-nest", "front");
        foreach (var x in _places)
            nest.Add(MakePlace(x), at: (x, Seat));
        return new SceneObject("Toy egg-nest", nest, new TouchReaction { _sound = Content.Sound("rustle") });
    }

    private static SceneObject MakePlace(float x)
    {
        var place = new DropToIsland
        {
            _dropFilter = DinosaurEggs.Name,
            _align = true,
            _angle = -8 * x,
            _dropInOrder = IslandProp.Inside,
        };
        var hatching = new ItemTransformer { _place = place, _next = DinosaurEggs.HatchlingOf };
        // Above the ground, on which eggs may lie beside it.
        var area = new BoxCollider { Size = (0.6f, 1), Offset = (0, 0.7f), IsTrigger = true };
        var spot = new SceneObject("Place for an egg", area, place, hatching);
        place._onDrop.Add(IslandProp.Sound("egg-nest"));
        hatching._onChange.Add(IslandProp.Sound("egg-hatch"));
        hatching._onChange.Add(() => spot.BurstStars(spot.Transform.Position));
        return spot;
    }
}
