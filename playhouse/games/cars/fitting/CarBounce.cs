using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>In the garage, the car hops and leans for joy when it gets something new, and when it is tapped.</summary>
public sealed class CarBounce : Component, IPointerClick
{
    private const float LeanSeconds = 0.2f;
    private const float HopSeconds = 0.4f;

    private CarMovementSimulator _simulator = null!;
    private Coroutine? _motion;

    protected override void OnWake() => _simulator = Get<CarMovementSimulator>()!;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<StickerPasteSignal>(), Bounce);

    protected override void OnDisable() => _simulator.StopConstantTorque();

    public void OnPointerClick(PointerEvent pointer)
    {
        // Where it is painted it holds still: there a tap leaves a dab.
        if (DepartmentsController.instance is not { currentDepartmentIndex: 0 })
            Bounce();
    }

    /// <summary>Changes nothing while the car still rocks: pushed again and again, it would turn over.</summary>
    public void Bounce()
    {
        if (_motion is { IsRunning: true })
            return;
        _motion = StartCoroutine(LeanAndHop());
        // New wheels are to settle first.
        if (Get<CarView>()!.delay is { IsRunning: true } freeze)
            freeze.Restart();
    }

    /// <summary>It hops only when all its wheels stand again: in the air, nothing would stop its turn.</summary>
    private IEnumerator<Wait> LeanAndHop()
    {
        _simulator.TorqueConstant(CarSimulationDirection.Front);
        yield return Wait.Seconds(LeanSeconds);
        _simulator.StopConstantTorque();
        yield return Wait.Seconds(LeanSeconds);
        _simulator.SimulateSelection();
        yield return Wait.Seconds(HopSeconds);
    }
}
