namespace Playhouse.Games.MagicSchool;

/// <summary>A door of the hall, which shows what lies behind it.</summary>
/// <param name="Name">"potions" for the drawing "hall-door-potions".</param>
/// <param name="X">Its middle, in units from that of the hall.</param>
/// <param name="Bit">Some of it flies out of the keyhole when the door rattles.</param>
/// <param name="SparkDelay">Seconds until a spark first runs around the door.</param>
internal sealed record HallDoor(string Name, float X, string Bit, float SparkDelay)
{
    private const float Width = 3.6f;

    public bool Covers(float x) => MathF.Abs(x - X) < Width / 2;

    public bool Overlaps(HallDoor other) => MathF.Abs(other.X - X) < Width;
}
