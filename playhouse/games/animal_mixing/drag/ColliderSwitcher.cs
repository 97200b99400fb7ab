using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Keeps the drop zones switched on for as long as any finger drags.</summary>
internal sealed class ColliderSwitcher : SoleComponent<ColliderSwitcher>
{
    internal Collider[] _sideColliders2D = [];

    protected override void OnStart() => PublishIfFirst();

    public void BeginDrag() => SwitchCollider(++DragController.dragTouches > 0);

    public void EndDrag() => SwitchCollider(--DragController.dragTouches > 0);

    public void SwitchCollider(bool isOn)
    {
        foreach (var zone in _sideColliders2D)
            zone.Enabled = isOn;
    }
}
