namespace Stage;

/// <summary>
/// Draws its object from where animators, tweens and code want it towards its sources, as if it were their child.
/// Switched off, it leaves the object where it is.
/// </summary>
public sealed class Constraint : Component
{
    private UnconstrainedPose _free = null!;

    public Constraint() { }

    /// <summary>Puts the object onto the source.</summary>
    public Constraint(Transform source) => Sources.Add(new ConstraintSource(source));

    /// <summary>What it follows: the mean of all, by their weights. Without any, the object is left alone.</summary>
    public List<ConstraintSource> Sources { get; set; } = [];

    /// <summary>How far it draws the object, 0..1.</summary>
    public float Weight { get; set => field = Calc.Clamp01(value); } = 1;

    /// <summary>Follows the place of its sources.</summary>
    public bool Moves { get; set; } = true;

    /// <summary>Follows the turn of its sources.</summary>
    public bool Turns { get; set; } = true;

    /// <summary>Adds a source that carries the object from where it is now.</summary>
    public ConstraintSource Hold(Transform source)
    {
        var held = new ConstraintSource(source)
        {
            Offset = source.ToLocal(Transform.Position),
            Turn = source.Rotation.Inverse * Transform.Rotation,
        };
        Sources.Add(held);
        return held;
    }

    internal void Apply(int frame)
    {
        var (total, place, turn) = (0f, Vector3.Zero, Quaternion.Identity);
        foreach (var source in Sources)
        {
            if (source.Weight <= 0 || source.Target.Alive() is not { } target)
                continue;
            total += source.Weight;
            place += (target.ToWorld(source.Offset) - place) * (source.Weight / total);
            turn = Quaternion.Slerp(turn, target.Rotation * source.Turn, source.Weight / total);
        }
        if (total == 0 && Weight > 0)
            return;
        _free.Begin(Transform, frame);
        if (Moves)
            _free.Move(Transform, Weight == 0 ? _free.Position : Towards(place));
        if (Turns)
            _free.Turn(Transform, Weight == 0 ? _free.Rotation : Towards(turn));
    }

    internal override void OnAdded() =>
        _free = SceneObject.Get<Constraint>() is { } first && first != this ? first._free : new UnconstrainedPose();

    internal override void Enter() => SceneObject.Host.Constraints.Add(this);

    internal override void Leave()
    {
        SceneObject.Host.Constraints.Remove(this);
        // It may have let go since the last frame.
        if (Weight == 0)
            _free.Return(Transform);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        _free.CopyFrom(((Constraint)source)._free);
    }

    private Vector3 Towards(Vector3 place)
    {
        var parent = Transform.Parent;
        // A way without depth leaves the object's own depth exactly as it is, and so its place in the drawing order.
        var way = place - (parent?.ToWorld(_free.Position) ?? _free.Position);
        return _free.Position + (parent?.DirectionToLocal(way) ?? way) * Weight;
    }

    private Quaternion Towards(Quaternion turn) =>
        Quaternion.Slerp(_free.Rotation, Transform.Parent?.ToLocal(turn) ?? turn, Weight);
}
