namespace Playhouse.Games.Cooking;

/// <summary>Makes some of the guests look what the child is doing.</summary>
public class LookAtReactionDispatcher : Component
{
    private GlobalGameplayVisualization? _characterSetter;

    protected override void OnWake() => Inject();

    public virtual void Inject() => _characterSetter = DependencesBuilderProxy.Instance.ResolveDependence<GlobalGameplayVisualization>();

    public void DispatchLookAtAnimation() => _characterSetter?.DispatchLookAtAnimation();
}
