namespace Playhouse.Shell;

/// <summary>Lets a scene's events switch a collider.</summary>
public sealed class ColliderToggler : Component
{
    /// <summary>The collider to switch; by default the one on the same object.</summary>
    internal Collider? _collider;

    private Collider Switched => _collider ??= Get<Collider>()!;

    public void EnableCollider() => Switched.Enabled = true;

    public void DisableCollider() => Switched.Enabled = false;
}
