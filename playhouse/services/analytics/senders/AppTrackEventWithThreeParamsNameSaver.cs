namespace Playhouse.Services;

/// <summary>
/// Sends which game the child chose from a menu of games, as <see cref="SaveParamsBySceneObjectName"/> has noted it before.
/// </summary>
public sealed class AppTrackEventWithThreeParamsNameSaver : Component
{
    public void SaveParamsBySceneObjectName(SceneObject chosen)
    {
        if (AppTrackQ7.Current is { } track)
            track.CurrentMiniGameType = track.NameOfObject = chosen.Name;
    }

    public void SendTapOnSubGame() => AppTrackQ7.Current?.SendEventWithTwoParams(ConstantsAnalyticsQ7.IndoorTapOnSubGame);

    public void SendTapOnMiniGame() => AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.IndoorTapOnMiniGame);
}
