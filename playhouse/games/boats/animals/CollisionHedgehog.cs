namespace Playhouse.Games.Boats;

/// <summary>A sea hedgehog whose foam lifts the boat above him. After a few seconds he is out of breath for a while.</summary>
public sealed class CollisionHedgehog : Component, ITriggerStay, ITriggerExit
{
    /// <summary>How fast the foam speeds up a boat of any mass, against its weight of 9.8.</summary>
    internal Vector2 _value = (0, 10.8f);

    /// <summary>False while he is out of breath.</summary>
    internal bool addForce = true;
    internal Animator hedgehogAnimator = null!;
    internal ParticleEmitter[] particles = [];
    internal readonly SceneEvent _blows = new();
    internal readonly SceneEvent _rests = new();

    // The area is wider while he blows.
    private const float BlowingWidth = 9;
    private const float RestingWidth = 3.5f;

    /// <summary>How long he can blow: a boat that stays above him has to come down again too.</summary>
    private const float BreathSeconds = 2.4f;
    private const float PauseSeconds = 5;

    private static readonly NameId bubbleFlow = "bubbleflow";

    private BoxCollider _boxCollider2D = null!;
    private BoatDrag? _boat;
    private float _breathLeft;

    protected override void OnStart()
    {
        _boxCollider2D = Get<BoxCollider>()!;
        hedgehogAnimator.KeepsState = true;
        SetEmission(false);
    }

    protected override void OnDisable()
    {
        if (_boat != null)
            GiveBack();
        addForce = true;
    }

    public void OnTriggerStay(Collider other)
    {
        if (!addForce || FindBoat(other) is not { } boat)
            return;
        if (_boat == null)
            Lift(boat);
        _breathLeft -= Clock.FrameTime;
        if (_breathLeft <= 0)
        {
            Finish();
            return;
        }
        // A finger that holds the boat would hold it down.
        if (boat.isDraging)
            boat.joint.Enabled = false;
        boat.rigid.AddForce(_value * boat.rigid.Mass);
    }

    public void OnTriggerExit(Collider other)
    {
        if (_boat != null && FindBoat(other) != null)
            Finish();
    }

    private static BoatDrag? FindBoat(Collider other) =>
        other.IsBoat() ? other.Get<BoatDrag>() ?? BoatDrag.instance : null;

    private void Lift(BoatDrag boat)
    {
        _boat = boat;
        _breathLeft = BreathSeconds;
        _boxCollider2D.Size = (BlowingWidth, _boxCollider2D.Size.Y);
        hedgehogAnimator.Set(bubbleFlow, true);
        SetEmission(true);
        _blows.Raise();
    }

    private void Finish()
    {
        GiveBack();
        if (SceneObject.ActiveInTree)
            StartCoroutine(Rest());
    }

    private void GiveBack()
    {
        if (_boat.Alive() is { isDraging: true } boat)
            boat.joint.Enabled = true;
        _boat = null;
        _boxCollider2D.Size = (RestingWidth, _boxCollider2D.Size.Y);
        hedgehogAnimator.Set(bubbleFlow, false);
        SetEmission(false);
        _rests.Raise();
    }

    private IEnumerator<Wait> Rest()
    {
        addForce = false;
        yield return Wait.Seconds(PauseSeconds);
        addForce = true;
    }

    private void SetEmission(bool isOn)
    {
        foreach (var emitter in particles)
            emitter.Emits = isOn;
    }
}
