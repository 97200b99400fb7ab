/*
 * Builds the garage's backdrop: a row of walls, a plinth, gears and a belt. The constructor makes
 * the walls' parent first, because AddDress fills it, and then gathers gears, belt and walls into
 * Conveyor, through which callers get at the movement. Walls and belt are both given one
 * department's width as their step, and the gears' speeds are reckoned from the same width and
 * time.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Walls that come by while the car stays, and the conveyor on which it stands.</summary>
internal sealed class Workshop
{
    private const float Width = 19.2f;
    private const int Departments = 4;

    /// <summary>Seconds from one department to the next.</summary>
    private const float StepSeconds = 1.2f;

    /// <summary>How fast a gear keeps up with the belt: the large one has a turn every 4.8 units, the small one every 3.2.</summary>
    private const float LargeGear = 360 * Width / 4.8f / StepSeconds;
    /// <summary>
    /// A step of 19.2 units is 6 turns of the small gear in 1.2 seconds, or 1800 degrees a second;
    /// the large one has 4 turns, or 1200.
    /// </summary>
    private const float SmallGear = 360 * Width / 3.2f / StepSeconds;

    private static readonly (string Drawing, float X, float Speed)[] _gears =
    [
        ("gear", -7.5f, LargeGear), ("gear-small", -4.5f, SmallGear), ("gear", -1.5f, LargeGear),
        ("gear-small", 1.5f, SmallGear), ("gear", 4.5f, LargeGear), ("gear-small", 7.5f, SmallGear),
    ];

    private readonly SceneObject _walls;

    public Workshop(SceneObject root, CarWorld world, float floor)
    {
        var back = root.Add("Workshop", new SortingGroup { Order = SortingOrders.Backdrop });
        _walls = back.Add("Walls");
        var dress = AddDress(back, world);
        back.Add("Dress", new GarageActivator { elements = [new(world.Type, dress)] });

        var gears = back.Add("Gears");
        var rotation = gears.Add(new GearRotation
        {
            gears = [.. _gears.Select(gear => new Gear(
                gears.Add(Content.Figure($"cars/{gear.Drawing}"), at: (gear.X, floor - 0.8f)), gear.Speed))],
        });
        // The belt is one department longer than the row of walls: 96 units about the middle at
        // 28.8, thus from -19.2 to 76.8.
        var belt = back.Add("Belt", at: (Width * (Departments - 1) / 2, floor - 0.3f),
            new SpriteRenderer { Sprite = Content.Art("cars/belt"), Mode = SpriteMode.Tiled, Size = (Width * (Departments + 1), 0.6f) });

        Conveyor = new GarageAnimations
        {
            time = StepSeconds,
            gears = rotation,
            beltSound = Content.Sound("garage/belt"),
            paralaxLayers = [new(_walls, ParalaxMethod.XPosition, Width), new(belt, ParalaxMethod.XPosition, Width)],
        };
    }

    public GarageAnimations Conveyor { get; }

    /// <summary>
    /// Returns what belongs to this world's look, for the activator to list under the world's type.
    /// The walls hang below _walls and move with it, while the plinth hangs on the backdrop and
    /// stays under the car.
    /// </summary>
    private SceneObject[] AddDress(SceneObject back, CarWorld world)
    {
        var walls = _walls.Add("Dress");
        for (var i = 0; i < Departments; i++)
            walls.Add("Wall", at: (i * Width, 0), new SpriteRenderer { Sprite = Content.Art($"cars/{world.Wall}") });
        return [walls, back.Add("Plinth", at: (0, -4.65f), new SpriteRenderer { Sprite = Content.Art($"cars/{world.Plinth}") })];
    }
}
