using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse;

/// <summary>All of the analytics that lives for the whole run.</summary>
internal static class AnalyticsObject
{
    /// <summary>Add it before <see cref="StartApp"/> wakes, so that it hears of the start.</summary>
    public static SceneObject Make() =>
        new("Analytics container", new AnalyticsPersistentContainer { _template = new Template("Analytics", Build) });

    // The compositor wakes before those that ask it for their senders.
    private static SceneObject Build() => new("Analytics",
        new HashDataCollector(),
        new AnalyticCompositor(),
        new Doruz(),
        new EventParams(),
        new AppTrackQ7(),
        new ErrorLogger(),
        new UserIdAnalytics(),
        new UserIdSendProxy(),
        new AppTrackAttribution(),
        new AnalyticSceneNameDispatcherBySceneLoaded(),
        new ParentGateAnalytics(),
        new DownloadAnalyticsSender(),
        new CheckAbTestUsePossibilityQ7(),
        new AbTestsRecipient());
}
