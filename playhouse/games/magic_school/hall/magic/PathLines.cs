namespace Playhouse.Games.MagicSchool;

/// <summary>Lines that nobody sees, along which the hall's magic moves.</summary>
internal static class PathLines
{
    public static Vector3[] PointsInWorld(this LineRenderer line) => [.. line.Points.Select(line.Transform.ToWorld)];
}
