using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>The walls of a garage's departments and the floor before them, which go by as the vehicle rolls on.</summary>
internal sealed class GarageRoom
{
    /// <summary>The height of the floor, on which all stands.</summary>
    public const float Line = -3.5f;

    private const float Width = 19.2f;

    /// <summary>How far the land outside goes by, as a share of the walls' way.</summary>
    private const float OutsideShare = 0.25f;

    private readonly SceneObject _walls;

    /// <param name="walls">The drawings, one for each department.</param>
    /// <param name="floor">A drawing that goes on without end.</param>
    /// <param name="tint">Colors the walls, which are drawn pale.</param>
    public GarageRoom(SceneObject root, string[] walls, string floor, Color? tint = null)
    {
        Back = root.Add("Room", new SortingGroup { Order = SortingOrders.Backdrop });
        Outside = Back.Add("Outside");
        _walls = Back.Add("Walls");
        foreach (var (i, wall) in walls.Index())
            _walls.Add("Wall", at: (i * Width, 0), new SpriteRenderer { Sprite = Content.Art(wall), Color = tint ?? Color.White });
        var picture = Content.Art(floor);
        Floor = Back.Add("Floor");
        Floor.Add("Tiles", at: (Width * (walls.Length - 1) / 2, Line - picture.Shape.Height / 2),
            new SpriteRenderer { Sprite = picture, Mode = SpriteMode.Tiled, Size = (Width * walls.Length, picture.Shape.Height) });
    }

    /// <summary>Holds what stands behind the vehicle, and stays with it.</summary>
    public SceneObject Back { get; }

    /// <summary>The land behind the holes in the walls.</summary>
    public SceneObject Outside { get; }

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
        paralaxLayers =
        [
            new(Outside, ParalaxMethod.XPosition, Width * OutsideShare),
            new(_walls, ParalaxMethod.XPosition, Width),
            new(Floor, ParalaxMethod.XPosition, Width),
        ],
    };
}
