namespace Playhouse.Games.Planes;

/// <summary>The side to which a plane faces.</summary>
public enum PlaneOrientation
{
    Right = 0,
    Left = 1,
}
