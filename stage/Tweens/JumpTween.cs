namespace Stage;

/// <summary>Moves a point in hops: the straight way with so many arcs on it.</summary>
internal sealed class JumpTween<TTarget>(
    TTarget target, Func<TTarget, Vector3> read, Action<TTarget, Vector3> write, Vector3 end, float height, int count, float seconds)
    : ValueTween<TTarget, Vector3, Vector3Interpolator>(target, read, write, end, seconds)
    where TTarget : class
{
    private protected override Vector3 At(float share)
    {
        var hop = Calc.Repeat(share * Math.Max(1, count), 1);
        var point = base.At(share);
        point.Y += height * 4 * hop * (1 - hop);
        return point;
    }
}
