namespace Playhouse.Games.Planes;

/// <summary>Moves the plane that flies into it to another place.</summary>
public sealed class Teleport : Component, ITriggerEnter
{
    internal Transform _to = null!;
    internal string _playerTag = ConstantsPlanes.player;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != _playerTag)
        {
            Log.Info("This is not a player");
            return;
        }
        // The collider follows its plane.
        var moved = PlaneHitTrigger.PlaneOf(other)?.Transform ?? other.Transform;
        moved.Position = _to.Position.WithZ(moved.Position.Z);
    }
}
