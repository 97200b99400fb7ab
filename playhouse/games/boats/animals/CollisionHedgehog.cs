namespace Playhouse.Games.Boats;

/// <summary>A sea hedgehog that blows bubbles below a boat and lifts it. Then it is out of breath for a while.</summary>
public sealed class CollisionHedgehog : Component, ITriggerStay, ITriggerExit
{
    /// <summary>The force on the boat.</summary>
    internal Vector2 _value = (0, 1);
    internal bool addForce = true;
    internal Animator hedgehogAnimator = null!;
    internal ParticleEmitter[] particles = [];

    // The area is wider while it blows.
    private const float BlowingWidth = 25;
    private const float RestingWidth = 3.5f;
    private const float PauseSeconds = 5;

    private static readonly NameId bubbleFlow = "bubbleflow";

    private BoxCollider _boxCollider2D = null!;

    protected override void OnStart()
    {
        _boxCollider2D = Get<BoxCollider>()!;
        hedgehogAnimator.KeepsState = true;
        SetEmission(false);
    }

    protected override void OnDisable() => addForce = true;

    public void OnTriggerStay(Collider other)
    {
        if (!addForce || FindBoat(other) is not { } boat)
            return;
        SetWidth(BlowingWidth);
        hedgehogAnimator.Set(bubbleFlow, true);
        if (boat.isDraging)
            boat.joint.Enabled = false;
        boat.rigid.AddForce(_value);
        SetEmission(true);
    }

    public void OnTriggerExit(Collider other)
    {
        if (!addForce || FindBoat(other) is not { } boat)
            return;
        if (boat.isDraging)
            boat.joint.Enabled = true;
        hedgehogAnimator.Set(bubbleFlow, false);
        SetWidth(RestingWidth);
        SetEmission(false);
        if (SceneObject.ActiveInTree)
            StartRoutine(Rest());
    }

    private static BoatDrag? FindBoat(Collider other) =>
        other.Alive()?.SceneObject.Tag == ConstantsBoat.boatTag ? other.Get<BoatDrag>() ?? BoatDrag.instance : null;

    private IEnumerator<Wait> Rest()
    {
        addForce = false;
        yield return Wait.Seconds(PauseSeconds);
        addForce = true;
    }

    private void SetWidth(float width)
    {
        if (_boxCollider2D.Size.X != width)
            _boxCollider2D.Size = (width, _boxCollider2D.Size.Y);
    }

    private void SetEmission(bool isOn)
    {
        foreach (var emitter in particles)
            emitter.Emits = isOn;
    }
}
