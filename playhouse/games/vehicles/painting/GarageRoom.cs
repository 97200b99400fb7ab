using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>The walls of a garage's departments and the floor before them, which go by as the vehicle rolls on.</summary>
internal sealed class GarageRoom
{
    /// <summary>The height of the floor, on which all stands.</summary>
    public const float Line = -3.5f;

    private const float Width = 19.2f;

    private readonly SceneObject _walls;

    /// <param name="walls">The drawings, one for each department.</param>
    /// <param name="floor">A drawing that goes on without end.</param>
    public GarageRoom(SceneObject root, string[] walls, string floor)
    {
        Back = root.Add("Room", new SortingGroup { Order = SortingOrders.Backdrop });
        _walls = Back.Add("Walls");
        foreach (var (i, wall) in walls.Index())
            _walls.Add("Wall", at: (i * Width, 0), new SpriteRenderer { Sprite = Content.Art(wall) });
        var picture = Content.Art(floor);
        Floor = Back.Add("Floor");
        Floor.Add("Tiles", at: (Width * (walls.Length - 1) / 2, Line - picture.Shape.Height / 2),
            new SpriteRenderer { Sprite = picture, Mode = SpriteMode.Tiled, Size = (Width * walls.Length, picture.Shape.Height) });
    }

    /// <summary>Holds what stands behind the vehicle, and stays with it.</summary>
    public SceneObject Back { get; }

    /// <summary>The floor. What is put on it goes by too.</summary>
    public SceneObject Floor { get; }

    /// <summary>The speed of a wheel that rolls along, in degrees a second.</summary>
    /// <param name="seconds">From one department to the next.</param>
    public static float WheelSpeed(float radius, float seconds) => Width / seconds / radius * Calc.ToDegrees;

    /// <param name="seconds">From one department to the next.</param>
    public GarageAnimations MakeConveyor(float seconds, string sound, params Gear[] gears) => new()
    {
        time = seconds,
        gears = Back.Add(new GearRotation { gears = gears }),
        beltSound = Content.Sound(sound),
        paralaxLayers = [new(_walls, ParalaxMethod.XPosition, Width), new(Floor, ParalaxMethod.XPosition, Width)],
    };
}
