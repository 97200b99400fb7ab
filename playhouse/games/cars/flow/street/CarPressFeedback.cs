namespace Playhouse.Games.Cars;

/// <summary>A car of the street gives way under a finger, and hops for joy when it is chosen.</summary>
internal sealed class CarPressFeedback : Component, IPointerDown
{
    /// <summary>The voice that only this car has.</summary>
    internal SoundClip _call = null!;

    private const float Weight = -2000;

    private CarMovementSimulator _car = null!;

    protected override void OnStart() => _car = SceneObject.GetBelow<CarMovementSimulator>()!;

    public void OnPointerDown(PointerEvent pointer) => _car.AddUpForce(Weight);

    public void Greet()
    {
        _call.PlayOnce();
        _car.SimulateSelection();
        // The digger waves with its arm.
        foreach (var animator in SceneObject.GetAllBelow<Animator>())
            if (animator.Has(ConstantsCars.Tap))
                animator.Play(ConstantsCars.Tap);
    }
}
