namespace Playhouse.Games.Planes;

/// <summary>Says which rocket a body belongs to.</summary>
public sealed class BodyType : Component
{
    internal float _position;

    public enum BodyName
    {
        RocketOrange = 0,
        RocketGreen = 1,
        Rocket_RedWhite = 2,
        RocketRed = 3,
        RocketViolet = 4,
        RocketBlue = 5,
    }
}
