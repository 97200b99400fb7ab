namespace Playhouse.Games.Planes;

/// <summary>A penguin that shoots off the end of a slide into the snow and sticks there, while the next one takes its place.</summary>
public sealed class PenguinSlideJump : Component, ITriggerEnter
{
    /// <summary>Its object lies where a penguin sticks.</summary>
    internal Collider _snowCollider = null!;

    // The force with which it jumps, to where its head points.
    internal float minForce = 20;
    internal float maxForce = 100;

    /// <summary>It has landed in the snow, where a copy of it sticks, and may slide again.</summary>
    internal readonly SceneEvent _fell = new();

    private const float TurnsAfter = 0.2f;
    private const float TurnSeconds = 0.4f;
    private const float HeadDown = -120;
    private const string FellDown = "Penguin_FellDown";

    private readonly Stack<SceneObject> _fallen = [];
    private Body _body = null!;
    private Collider _collider = null!;
    private Animator _animator = null!;

    /// <summary>How many stick in the snow.</summary>
    public int FallenCount => _fallen.Count;

    protected override void OnWake()
    {
        _body = Get<Body>()!;
        _collider = Get<Collider>()!;
        _animator = Get<Animator>()!;
    }

    /// <summary>It may have been left in the middle of its jump.</summary>
    protected override void OnEnable() => Settle();

    protected override void OnDisable() => CancelDelays(TurnOver);

    public void OnTriggerEnter(Collider other)
    {
        if (other == _snowCollider)
            FallIntoSnow();
    }

    public void PenguinJump()
    {
        _collider.Enabled = true;
        _animator.Enabled = false;
        _body.AddImpulse((Vector2)Transform.Up * Chance.Range(minForce, maxForce));
        Delay(TurnOver, TurnsAfter);
    }

    public void SwitchBodyType(bool isDynamic) => _body.Kind = isDynamic ? BodyKind.Dynamic : BodyKind.Kinematic;

    public void DisableAllPenguins()
    {
        while (_fallen.TryPop(out var penguin))
            penguin.Destroy();
    }

    private void TurnOver() => Transform.TurnTo(HeadDown, TurnSeconds);

    private void FallIntoSnow()
    {
        CancelDelays(TurnOver);
        Tweens.Kill(Transform);
        Settle();
        _fallen.Push(MakeFallen());
        _fell.Raise();
    }

    private void Settle()
    {
        SwitchBodyType(isDynamic: false);
        _body.Stop();
        _collider.Enabled = false;
        _animator.Enabled = true;
        _animator.Reset();
    }

    private SceneObject MakeFallen()
    {
        var penguin = SceneObject.Copy();
        penguin.SetParent(SceneObject.Parent);
        penguin.Transform.Position = Transform.Position with { Y = _snowCollider.Transform.Position.Y };
        penguin.Transform.Rotation = Quaternion.Identity;
        penguin.Get<Animator>()!.Play(FellDown);
        return penguin;
    }
}
