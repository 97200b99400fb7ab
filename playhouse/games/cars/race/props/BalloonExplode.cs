namespace Playhouse.Games.Cars;

/// <summary>A toy balloon that pops when the car or a finger touches it.</summary>
public sealed class BalloonExplode : Component, ITriggerEnter, IPointerDown
{
    internal string _playerTag = ConstantsCars.Car;
    internal string _animatinoTrigger = Boom;

    private const string Boom = "Boom";

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == _playerTag)
            Explode();
    }

    public void OnPointerDown(PointerEvent pointer) => Explode();

    public void BalloonTap() => Get<Animator>()?.Play(Boom);

    /// <summary>Called at the end of its clip.</summary>
    public void DestroyBalloon() => SceneObject.Destroy();

    private void Explode() => Get<Animator>()?.Set(_animatinoTrigger);
}
