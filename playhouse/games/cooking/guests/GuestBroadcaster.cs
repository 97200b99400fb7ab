namespace Playhouse.Games.Cooking;

/// <summary>Speaks to all guests of the café. Where there is no café, nobody hears it.</summary>
public abstract class GuestBroadcaster : Component
{
    protected GlobalGameplayVisualization? _characterSetter;

    protected override void OnWake() => Inject();

    public virtual void Inject() => _characterSetter = DependencesBuilderProxy.Instance.ResolveDependence<GlobalGameplayVisualization>();
}
