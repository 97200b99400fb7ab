namespace Stage;

/// <summary>Where particles come from, and which way they set out.</summary>
public abstract class EmissionShape
{
    /// <summary>Turns the shape with all its ways, in degrees to the left.</summary>
    public float Angle { get; set; }

    /// <summary>A place and a way of length 1 in the emitter's own space; false when there is none to come from.</summary>
    internal bool Pick(Transform emitter, out Vector3 place, out Vector3 way)
    {
        if (!Pick(out place, out way))
            return false;
        if (Angle != 0)
        {
            var turn = Quaternion.AboutZ(Angle);
            (place, way) = (turn * place, turn * way);
        }
        Settle(emitter, ref place);
        return true;
    }

    private protected abstract bool Pick(out Vector3 place, out Vector3 way);

    /// <summary>For shapes that lie elsewhere.</summary>
    private protected virtual void Settle(Transform emitter, ref Vector3 place) { }

    private protected static Vector3 AnyWay()
    {
        var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        return (cos, sin);
    }
}
