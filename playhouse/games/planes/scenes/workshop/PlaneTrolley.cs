using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The trolley on which a plane stands while it is painted, and rolls from department to department.</summary>
internal static class PlaneTrolley
{
    /// <summary>The x of the trolley. There, the tools hang beside the pilot's head.</summary>
    private const float Middle = -2.75f;

    /// <summary>From the floor up to what the plane's wheels stand on.</summary>
    private const float Height = 0.84f;

    private const float WheelRadius = 0.28f;

    /// <summary>Seconds from one department to the next.</summary>
    private const float StepSeconds = 1.2f;

    /// <returns>What lets the room go by.</returns>
    public static GarageAnimations AddTo(GarageRoom room)
    {
        var trolley = room.Back.Add(Content.Figure("plane-trolley"), at: (Middle, GarageRoom.Line)).Get<Figure>()!;
        var speed = GarageRoom.WheelSpeed(WheelRadius, StepSeconds);
        return room.MakeConveyor(StepSeconds, "trolley-rolls",
            new(trolley.Part("wheel-left"), speed), new(trolley.Part("wheel-right"), speed));
    }

    /// <summary>Where a plane is, when it stands on the middle of the trolley.</summary>
    /// <param name="scale">Of its drawing.</param>
    public static Vector2 PlaceFor(SpriteRenderer body, float scale)
    {
        var middle = body.Transform.LocalPosition.X + body.Sprite!.Shape.Center.X;
        return (Middle - middle * scale, GarageRoom.Line + Height + PlaneBuilder.WheelDepth * scale);
    }
}
