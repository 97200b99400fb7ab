namespace Playhouse.Games.Cars;

/// <summary>A car of the street gives way under a finger, and hops for joy when it is chosen.</summary>
internal sealed class CarAnswer : Component, IPointerDown
{
    private const float Weight = -4000;

    /// <summary>Of the hop, in physics steps in which it is pushed up.</summary>
    private const int Strength = 2;

    /// <summary>The voice that only this car has.</summary>
    internal SoundClip _call = null!;

    private CarMovementSimulator _car = null!;

    protected override void OnStart() => _car = SceneObject.GetBelow<CarMovementSimulator>()!;

    public void OnPointerDown(PointerEvent pointer) => _car.AddUpForce(Weight);

    public void Greet()
    {
        _call.PlayOnce();
        StartRoutine(Hop());
    }

    private IEnumerator<Wait> Hop()
    {
        for (var i = 0; i < Strength; i++)
        {
            yield return Wait.NextStep;
            _car.SimulateSelection();
        }
    }
}
