/*
 * Makes one swarm in OnWake and uses it again for each night, moved to a place ahead of the viewer
 * and at this object's own height.
 */
namespace Playhouse.Games.Boats;

/// <summary>Brings fireflies to wherever night falls.</summary>
public sealed class PoolingFireFlies : Component
{
    internal Template _fireFliesTemplate = null!;

    /// <summary>Units ahead of the camera.</summary>
    internal float _interval = 10;

    private FireFliesController? _fireFlies;

    protected override void OnWake() => _fireFlies = _fireFliesTemplate.Make(SceneObject).Get<FireFliesController>();

    public void ActivateFireFlies()
    {
        if (_fireFlies is not { } swarm || BoatsManager.instance?.viewer is not { } viewer)
            return;
        // With the viewer at 20 and an interval of 10, the swarm is put at 30 before it begins to
        // play.
        swarm.Transform.SetPositionXY(viewer.Position.X + _interval, Transform.Position.Y);
        swarm.EnableFireFlies();
    }

    public void DeactivateFireFlies() => _fireFlies?.DisableFireFlies();
}
