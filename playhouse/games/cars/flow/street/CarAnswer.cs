namespace Playhouse.Games.Cars;

/// <summary>A car of the street bobs under a finger, and is glad to be chosen.</summary>
internal sealed class CarAnswer : Component, IPointerDown
{
    /// <summary>The voice that only this car has.</summary>
    internal SoundClip _call = null!;

    private CarMovementSimulator _car = null!;

    protected override void OnStart() => _car = SceneObject.GetBelow<CarMovementSimulator>()!;

    public void OnPointerDown(PointerEvent pointer) => _car.SimulateSelection();

    public void Greet()
    {
        _call.PlayOnce();
        StartRoutine(Hop());
    }

    private IEnumerator<Wait> Hop()
    {
        for (var steps = 0; steps < 6; steps++)
        {
            _car.SimulateSelection();
            yield return Wait.NextStep;
        }
    }
}
