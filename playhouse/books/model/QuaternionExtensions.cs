namespace Playhouse.Books;

public static class QuaternionExtensions
{
    /// <summary>Local angles of the stage for those of the book's editor, both in degrees.</summary>
    public static Vector3 EditorToEngineEuler(Vector3 euler, RotSeq order = RotSeq.xyz)
    {
        var (s1, c1) = MathF.SinCos(euler.X * Calc.ToRadians / 2);
        var (s2, c2) = MathF.SinCos(euler.Y * Calc.ToRadians / 2);
        var (s3, c3) = MathF.SinCos(euler.Z * Calc.ToRadians / 2);
        // Each part has the same two products in all orders, added or subtracted.
        var signs = order switch
        {
            RotSeq.xyz => (X: 1, Y: -1, Z: 1, W: -1),
            RotSeq.yxz => (X: 1, Y: -1, Z: -1, W: 1),
            RotSeq.zxy => (X: -1, Y: 1, Z: 1, W: -1),
            RotSeq.zyx => (X: -1, Y: 1, Z: -1, W: 1),
            RotSeq.yzx => (X: 1, Y: 1, Z: -1, W: -1),
            RotSeq.xzy => (X: -1, Y: -1, Z: 1, W: 1),
            _ => default,
        };
        if (signs == default)
            return Vector3.Zero;
        var turned = new Quaternion(
            s1 * c2 * c3 + signs.X * c1 * s2 * s3,
            c1 * s2 * c3 + signs.Y * s1 * c2 * s3,
            c1 * c2 * s3 + signs.Z * s1 * s2 * c3,
            c1 * c2 * c3 + signs.W * s1 * s2 * s3).Angles;
        return (-turned.X, -turned.Y, turned.Z);
    }
}
