namespace Playhouse.Games.Cars;

/// <summary>A penguin whom the car sends flying. He lands in the snow.</summary>
public sealed class Penguin : Component, IContactEnter, ITriggerEnter
{
    /// <summary>The impulse that a hit gives to a penguin whose mass is 1. It grows with the mass, so all fly equally far.</summary>
    internal Vector2 forceOnCollision = (30, 15);
    internal ParticleEmitter particle = null!;

    /// <summary>The number of the sound with which he lands.</summary>
    internal int soundIndexPadenieVsneg;
    internal int soundIndexOnFly = 4;

    /// <summary>How fast he tumbles, in degrees a second.</summary>
    internal float rotateAngle = 40;

    private const float Deep = -100;
    private const float FlyingDepth = 0.2f;
    private const int FlyingOrder = -15;
    private const float UprightSeconds = 0.25f;

    private static readonly NameId IsFly = "isFly";

    private Body? _rigidbody2D;
    private Animator _animator = null!;
    private bool _isAnimate;

    public PenguinSounds? sound => Get<PenguinSounds>();

    protected override void OnStart()
    {
        _rigidbody2D = Get<Body>()!;
        _animator = Get<Animator>()!;
        _rigidbody2D.Frozen = BodyAxes.Rotation;
    }

    protected override void OnFrame()
    {
        if (_isAnimate && Transform.Position.Y < Deep)
            SceneObject.Destroy();
    }

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.SceneObject.IsOfCar())
            PenguinFly();
    }

    public void OnTriggerEnter(Collider other)
    {
        // The bump that sends him up may first press him against the road.
        if (_isAnimate && _rigidbody2D is { Velocity.Y: <= 0 } && other.SceneObject.Tag == ConstantsCars.Road)
            Land();
    }

    public void PenguinFly()
    {
        if (_isAnimate || _rigidbody2D is not { } body)
            return;
        _isAnimate = true;
        Get<PolygonCollider>()?.DestroyComponent();
        _animator.Set(IsFly, true);
        sound?.PlaySoundClip(soundIndexOnFly);
        Transform.Position = Transform.Position with { Z = FlyingDepth };
        var way = CarWheel.instance is { rb2d.Velocity.X: > 0 } ? 1 : -1;
        body.Frozen = BodyAxes.None;
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, -way * rotateAngle);
        forceOnCollision.X += Chance.Range(0, 10);
        body.AddImpulse(new Vector2(way * forceOnCollision.X, forceOnCollision.Y) * body.Mass);
        Get<SortingGroup>()?.Order = FlyingOrder;
    }

    private void Land()
    {
        if (_rigidbody2D is not { } body)
            return;
        _animator.Set(IsFly, false);
        sound?.PlaySoundClip(soundIndexPadenieVsneg);
        particle.Play();
        body.DestroyComponent();
        _rigidbody2D = null;
        Transform.TurnTo(0, UprightSeconds);
    }
}
