namespace Playhouse.Games.Boats;

/// <summary>What stands up from the hull: whoever takes hold of it holds the boat.</summary>
public sealed class BoatHandle : Component, IDragTouchable
{
    private BoatDrag Boat => field ??= SceneObject.GetAbove<BoatDrag>()!;

    public bool IsEnabled() => Boat.IsEnabled();

    public void OnTouchBegan(Vector3 screenPosition, int fingerId) => Boat.OnTouchBegan(screenPosition, fingerId);

    public void OnTouchMoved(Vector3 screenPosition, int fingerId) => Boat.OnTouchMoved(screenPosition, fingerId);

    public void OnTouchEnded(Vector3 screenPosition, int fingerId) => Boat.OnTouchEnded(screenPosition, fingerId);

    public void OnClick() => Boat.OnClick();
}
