namespace Playhouse.Games.Cooking;

/// <summary>Makes all guests happy.</summary>
public class HappyReactionDispatcher : Component
{
    private GlobalGameplayVisualization? _characterSetter;

    protected override void OnWake() => Inject();

    public virtual void Inject() => _characterSetter = DependencesBuilderProxy.Instance.ResolveDependence<GlobalGameplayVisualization>();

    public void DispatchHappyAnimation() => _characterSetter?.DispatchHappyAnimation();
}
