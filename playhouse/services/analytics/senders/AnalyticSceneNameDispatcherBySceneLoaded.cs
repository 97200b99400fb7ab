namespace Playhouse.Services;

/// <summary>Tells analytics the name of each scene that is loaded.</summary>
public sealed class AnalyticSceneNameDispatcherBySceneLoaded : BaseAnalyticsSceneNameDispatcher
{
    protected override void OnStart() => ListenUntilDestroyed(Scenes.Loaded, OnSceneLoaded);

    private void OnSceneLoaded(Scene scene) => DispatchSceneName(scene.Name);
}
