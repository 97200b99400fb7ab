/*
 * Makes changed or converted copies of vectors and leaves the given one as it was; a 2D vector
 * holds no Z, so the way back to 3D must be given one.
 */
namespace Playhouse.Core;

public static class ExtensionVectors
{
    public static Vector2 WithX(this Vector2 v, float x) => new(x, v.Y);
    public static Vector2 WithY(this Vector2 v, float y) => new(v.X, y);

    public static Vector2 ToVector2(this Vector3 v) => v;
    public static Vector2 GetVector2(this Vector3 v) => v;
    public static Vector3 ToVector3(this Vector2 v, float z) => new(v.X, v.Y, z);

    /// <summary>1 or -1 for each side; zero counts as positive.</summary>
    public static Vector3 GetSignedVectorOne(this Vector3 v) => new(v.X >= 0 ? 1 : -1, v.Y >= 0 ? 1 : -1, v.Z >= 0 ? 1 : -1);

    /// <summary>
    /// Works on each part alone; a negative part with a fractional power gives NaN.
    /// </summary>
    public static Vector3 Pow(this Vector3 v, float power) =>
        new(MathF.Pow(v.X, power), MathF.Pow(v.Y, power), MathF.Pow(v.Z, power));
}
