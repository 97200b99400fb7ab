/*
 * Collects the colliders of a picture's zones when the picture is set, so that one call can switch
 * them together. Until then toggling does nothing, and zones without a collider are passed over.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Decides whether the zones of a picture feel fingers.</summary>
internal sealed class ZoneColliderToggle : Component
{
    private readonly List<Collider> _colliders = [];

    public void SetColoringZone(IColoringZonesContainer container)
    {
        // Colliders of the previous picture would otherwise be switched along with the new ones.
        _colliders.Clear();
        foreach (var zone in container.ColoringZones)
            if (zone.ZoneTransform.SceneObject.Get<Collider>() is { } collider)
                _colliders.Add(collider);
    }

    public void ToggleZoneColliders(bool areOn)
    {
        foreach (var collider in _colliders)
            collider.Enabled = areOn;
    }
}
