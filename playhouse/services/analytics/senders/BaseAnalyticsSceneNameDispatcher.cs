namespace Playhouse.Services;

/// <summary>Tells analytics in which scene the child is.</summary>
public class BaseAnalyticsSceneNameDispatcher : Component
{
    public void DispatchSceneName() => DispatchSceneName(Scenes.Active.Name);

    public void DispatchSceneName(string customSceneName) => Signals.Get<CurrentAnalyticsSceneNameSignal>().Dispatch(customSceneName);
}
