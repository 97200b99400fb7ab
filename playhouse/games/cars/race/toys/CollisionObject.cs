namespace Playhouse.Games.Cars;

/// <summary>An obstacle that gives way to the car, and falls until it is out of the picture.</summary>
public sealed class CollisionObject : Component, IContactEnter
{
    /// <summary>The car drives on through it.</summary>
    internal bool disableCollisionCarOnCollide;

    /// <summary>It flies as fast as it was hit.</summary>
    internal bool addForceOnCollide;
    internal readonly SceneEvent onCollision = new();

    private const float Deep = -50;
    private const float SecondsBetweenLooks = 3;

    private Collider? _objectCollider;
    private bool _isCollide;

    protected override void OnEnable() => ListenUntilDisabled(EndOfRace.DisableComponents, DisableCollision);

    protected override void OnStart() => _objectCollider = Get<Collider>();

    public void OnContactEnter(Contact contact)
    {
        if (_isCollide || !contact.Other.SceneObject.IsOfCar())
            return;
        _isCollide = true;
        SceneObject.SetParent(Scenes.Active.Root);
        onCollision.Raise();
        if (disableCollisionCarOnCollide)
            DisableCollision();
        Get<SoundSource>()?.Play();
        if (addForceOnCollide && CarWheel.instance is { } car)
            Get<Body>()?.AddImpulse(car.rb2d.Velocity);
        Delay(DestroyWhenDeep, 0, SecondsBetweenLooks);
    }

    public void DisableCollision() => _objectCollider?.IgnoreCar();

    private void DestroyWhenDeep()
    {
        if (Transform.Position.Y <= Deep)
            SceneObject.Destroy();
    }
}
