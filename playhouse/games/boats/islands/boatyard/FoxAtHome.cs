namespace Playhouse.Games.Boats;

/// <summary>On a picture of the boatyard fox and boat are missing while he is away in it.</summary>
public sealed class FoxAtHome : Component
{
    internal ConstuctorManager _manager = null!;
    internal SceneObject _fox = null!;
    internal SceneObject _boat = null!;

    protected override void OnFrame() => _fox.Active = _boat.Active = !_manager.isOnBoat;
}
