namespace Playhouse.Shell;

/// <summary>Leaves its object there for the penguin's book, and for no other.</summary>
public sealed class CameraDisablerInPlayerByRuzzikGame : Component
{
    protected override void OnWake() => SceneObject.Active = PlayerManager.IsRuzzik;
}
