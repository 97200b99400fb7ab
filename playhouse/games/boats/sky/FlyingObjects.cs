namespace Playhouse.Games.Boats;

/// <summary>Something that flies by, and begins anew after an island was open.</summary>
public sealed class FlyingObjects : Component
{
    /// <summary>Plays only while it answers a touch.</summary>
    internal Animator _secondaryAnimator = null!;

    /// <summary>Where it is touched.</summary>
    internal Collider _triggerCollider = null!;

    private Animator _animator = null!;
    private Collider? _collider2D;

    protected override void OnStart()
    {
        _animator = Get<Animator>()!;
        _collider2D = SceneObject.Parent?.GetAbove<Collider>();
        Island.onOpenAction += DisableObject;
        Island.onCloseAction += EnableObject;
    }

    protected override void OnDestroy()
    {
        Island.onOpenAction -= DisableObject;
        Island.onCloseAction -= EnableObject;
    }

    public void DisableObject()
    {
        _animator.Reset();
        _collider2D?.Enabled = true;
        SceneObject.Active = false;
    }

    public void EnableObject() => SceneObject.Active = true;

    /// <summary>It can be touched again.</summary>
    public void ResetFlying()
    {
        EnableCollider();
        DisableSecondaryAnimator();
    }

    public void EnableCollider() => _triggerCollider.Enabled = true;

    public void DisableSecondaryAnimator()
    {
        _secondaryAnimator.Reset();
        _secondaryAnimator.Enabled = false;
    }
}
