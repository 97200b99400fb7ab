/*
 * Blocks OpenMouth for the set seconds on the guests registered at the time of the call; the
 * register is looked up on waking, and without one nothing happens.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Keeps all mouths from opening for a moment.</summary>
public class OpenMouthStateDisabler : Component
{
    /// <summary>Seconds.</summary>
    internal float duration = 0.1f;

    private GlobalGameplayVisualization? _characterSetter;

    protected override void OnWake() => Inject();

    public virtual void Inject() => _characterSetter = DependencesBuilderProxy.Instance.ResolveDependence<GlobalGameplayVisualization>();

    public void DisableOpenMouthState() => _characterSetter?.DisableOpenMouthAnimation(duration);
}
