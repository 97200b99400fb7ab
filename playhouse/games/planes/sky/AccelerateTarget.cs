namespace Playhouse.Games.Planes;

/// <summary>Boosts the plane that flies into it.</summary>
public sealed class AccelerateTarget : Component, ITriggerEnter
{
    internal string _playerTag = ConstantsPlanes.player;

    /// <summary>Seconds for which the plane is boosted.</summary>
    internal float _accelerattionTime = 2;

    /// <summary>The speed of the boost, in units a second.</summary>
    internal float _accelerationValue = 24;

    private PlaneBehaviour? _pBehaviour;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != _playerTag)
        {
            Log.Info("This is not a player");
            return;
        }
        _pBehaviour = _pBehaviour.Alive() ?? PlaneHitTrigger.PlaneOf(other);
        if (_pBehaviour == null)
            Log.Warn("Plane doesn't has a PlaneBehaviour component");
        else
            _pBehaviour.Boost(_accelerationValue, _accelerattionTime);
    }
}
