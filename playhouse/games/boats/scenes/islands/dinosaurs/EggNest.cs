using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A warm nest for the eggs that lie about. In it they hatch.</summary>
internal static class EggNest
{
    private const string Egg = "dino-egg";
    private const float Seat = 0.2f;

    /// <summary>Of the places for eggs.</summary>
    private static readonly float[] _places = [-0.62f, 0, 0.62f];

    public static Template[] Eggs { get; } = [EggOf("dino-egg-a"), EggOf("dino-egg-b")];

    private static Template[] Hatchlings => LooseThings.Toys;

    public static SceneObject Make()
    {
        var nest = IslandToy.Make("egg-nest", new Animator(AnimatorMachine.Reactions("idle")));
        foreach (var x in _places)
            nest.Add(MakePlace(x), at: (x, Seat));
        return nest;
    }

    /// <summary>An egg that lies there from the beginning.</summary>
    public static SceneObject MakeEgg(string drawing) => new("Hollow", new SceneObject("Egg's place", new DropToIsland
    {
        _autoFillTemplate = EggOf(drawing),
        _droppalbe = false,
        _dropInOrder = IslandToy.Inside,
        _angle = 14,
    }));

    private static SceneObject MakePlace(float x)
    {
        var place = new DropToIsland
        {
            _dropFilter = Egg,
            _align = true,
            _angle = -8 * x,
            _dropInOrder = IslandToy.Inside,
        };
        var hatching = new ThingChanger { _place = place, _templates = Hatchlings };
        var spot = new SceneObject("Place for an egg", new BoxCollider { Size = (0.6f, 1.6f), IsTrigger = true }, place, hatching);
        place._onDrop.Add(IslandToy.Sound("egg-nest"));
        hatching._onChange.Add(IslandToy.Sound("egg-hatch"));
        hatching._onChange.Add(() => spot.BurstStars(spot.Transform.Position));
        return spot;
    }

    private static Template EggOf(string drawing) => new LooseThing(drawing).AsTemplate();
}
