namespace Stage;

/// <summary>Moves an object along a way, with <see cref="Ease.Linear"/> at the same speed everywhere.</summary>
public abstract class PathTween : Tween
{
    /// <summary>How far ahead a turned object looks, as a share of the way.</summary>
    private const float LookAhead = 0.01f;

    private float? _nose;

    private protected PathTween(Transform transform, float seconds) : base(transform, seconds) => Transform = transform;

    /// <summary>Turns the object the way that it goes.</summary>
    /// <param name="nose">The angle at which the object looks while it isn't turned: 0 to the right, 90 upwards.</param>
    public PathTween TurnedAlong(float nose = 0)
    {
        _nose = nose;
        return this;
    }

    private protected Transform Transform { get; }

    private protected virtual bool IsLocal => false;

    private protected virtual bool IsClosed => false;

    /// <summary>Shares beyond an end are held there, or go round when the way is closed.</summary>
    private protected abstract Vector3 At(float share);

    private protected sealed override void Show(float share, int pass)
    {
        var place = At(share);
        if (Settings.Loop == Loop.AddUp)
            place += (At(1) - At(0)) * pass;
        if (IsLocal)
            Transform.LocalPosition = place;
        else
            Transform.Position = place;
        if (_nose is { } nose)
            Turn(share, nose);
    }

    private void Turn(float share, float nose)
    {
        var from = IsClosed ? share : Calc.Clamp(share, 0, 1 - LookAhead);
        Vector2 way = At(from + LookAhead) - At(from);
        if (way == Vector2.Zero)
            return;
        var rotation = Quaternion.AboutZ(Calc.SignedAngle(Vector2.Right, way) - nose);
        if (IsLocal)
            Transform.LocalRotation = rotation;
        else
            Transform.Rotation = rotation;
    }
}
