using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>An end of a <see cref="BubbleMachine"/>, which feels the plane.</summary>
public sealed class BubbleMachineTrigger : ResettableComponent, ITriggerEnter
{
    internal BubbleMachine? _bubbleMachine;

    private const string _playerTag = ConstantsPlanes.player;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == _playerTag && PlaneHitTrigger.PlaneOf(other) is { } plane)
            _bubbleMachine?.Catch(this, plane);
    }
}
