namespace Stage;

/// <summary>What a <see cref="Constraint"/> follows. Null or a destroyed one doesn't count.</summary>
public sealed class ConstraintSource(Transform? target, float weight = 1)
{
    public Transform? Target { get; set; } = target;

    /// <summary>How much it counts beside the other sources.</summary>
    public float Weight { get; set; } = weight;

    /// <summary>Where it wants the object, in its own space.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>How the object is turned against it.</summary>
    public Quaternion Turn { get; set; } = Quaternion.Identity;
}
