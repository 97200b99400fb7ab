/*
 * Turns the listed colliders on once the boats have loaded and off when a mini-game load starts.
 */
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Colliders that a boat has at sea alone.</summary>
public sealed class MorphingBoatCollidersController : Component
{
    internal Collider[] _colliders = [];

    protected override void OnWake()
    {
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, EnableColliders);
        ListenUntilDestroyed(SceneTransition.OnMiniGameLoadStart, DisableColliders);
        // Whatever state they were set up in, they stay off until the first OnBoatsLoaded.
        DisableColliders();
    }

    public void EnableColliders() => Switch(true);

    public void DisableColliders() => Switch(false);

    private void Switch(bool isOn)
    {
        foreach (var collider in _colliders)
            collider.Enabled = isOn;
    }
}
