namespace Playhouse.Services;

/// <summary>Notes what the child pressed, for the events that follow.</summary>
public sealed class AppTrackPressedNameSaver : Component
{
    private AppTrackQ7? _appTrackQ7;

    protected override void OnStart() => _appTrackQ7 = AppTrackQ7.Current;

    public void SaveAnalyticObjectName(SceneObject pressed) => _appTrackQ7?.NameOfObject = pressed.Name;
}
