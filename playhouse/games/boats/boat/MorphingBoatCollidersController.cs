using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Colliders that a boat has at sea alone.</summary>
public sealed class MorphingBoatCollidersController : Component
{
    internal Collider[] _colliders = [];

    protected override void OnWake()
    {
        SceneTransition.OnBoatsLoaded += EnableColliders;
        SceneTransition.OnMiniGameLoadStart += DisableColliders;
        DisableColliders();
    }

    protected override void OnDestroy()
    {
        SceneTransition.OnBoatsLoaded -= EnableColliders;
        SceneTransition.OnMiniGameLoadStart -= DisableColliders;
    }

    public void EnableColliders() => Switch(true);

    public void DisableColliders() => Switch(false);

    private void Switch(bool isOn)
    {
        foreach (var collider in _colliders)
            collider.Enabled = isOn;
    }
}
