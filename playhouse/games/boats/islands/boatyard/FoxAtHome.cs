namespace Playhouse.Games.Boats;

/// <summary>Hides the fox and his boat in a picture of the boatyard while they are at sea.</summary>
public sealed class FoxAtHome : Component
{
    internal ConstuctorManager _manager = null!;
    internal SceneObject _fox = null!;
    internal SceneObject _boat = null!;

    protected override void OnFrame() => _fox.Active = _boat.Active = !_manager.isOnBoat;
}
