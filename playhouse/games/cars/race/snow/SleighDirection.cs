namespace Playhouse.Games.Cars;

/// <summary>Which way something slides. Only what brakes can turn round.</summary>
public sealed class SleighDirection : Component
{
    private const float Stands = 0.5f;

    private static readonly PerRun<bool> _canUpdateDirection = new(() => true);

    private MovementDirrection _currentDirrection;

    /// <summary>Nothing brakes, so nothing turns round.</summary>
    internal static bool canUpdateDirection
    {
        get => _canUpdateDirection.Value;
        set => _canUpdateDirection.Value = value;
    }

    public MovementDirrection Direction => _currentDirrection;

    protected override void OnFrame()
    {
        if (!canUpdateDirection && MathF.Abs(Get<Body>()!.Velocity.X) <= Stands)
            SwitchDirrection();
    }

    public void SwitchDirrection() =>
        _currentDirrection = Direction == MovementDirrection.forward ? MovementDirrection.backward : MovementDirrection.forward;
}
