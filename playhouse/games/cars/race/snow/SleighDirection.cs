namespace Playhouse.Games.Cars;

/// <summary>Which way something slides. It turns round where its brakes have stopped it.</summary>
public sealed class SleighDirection : Component
{
    internal const float Stands = 0.5f;

    private static readonly PerRun<bool> _canUpdateDirection = new(() => true);

    private Body _body = null!;
    private bool _hasTurned;

    /// <summary>False while a brake is held: only then does what stands turn round.</summary>
    internal static bool canUpdateDirection
    {
        get => _canUpdateDirection.Value;
        set => _canUpdateDirection.Value = value;
    }

    public MovementDirrection Direction { get; private set; }

    protected override void OnWake() => _body = Get<Body>()!;

    /// <summary>Once, however long the brakes are held.</summary>
    protected override void OnFrame()
    {
        if (canUpdateDirection)
        {
            _hasTurned = false;
            return;
        }
        if (_hasTurned || MathF.Abs(_body.Velocity.X) > Stands)
            return;
        _hasTurned = true;
        SwitchDirrection();
    }

    public void SwitchDirrection() =>
        Direction = Direction == MovementDirrection.forward ? MovementDirrection.backward : MovementDirrection.forward;
}
