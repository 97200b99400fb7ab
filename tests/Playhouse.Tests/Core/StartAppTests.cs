/*
 * Tests what StartApp records at each launch: the session count, the list of versions, and whether
 * the user is new or old. Start plays one whole launch in its own TestHost and returns these as
 * one line, and launches share _home, so each sees what the one before it stored.
 */
namespace Playhouse.Tests.Core;

public sealed class StartAppTests : IDisposable
{
    /// <summary>
    /// Each test gets its own folder name, so no stored sessions leak from one test into another.
    /// </summary>
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"start-{Guid.NewGuid():N}");
    private readonly List<string> _heard = [];

    public void Dispose()
    {
        if (Directory.Exists(_home))
            Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void Each_start_is_counted_and_a_new_version_noted()
    {
        Assert.Equal("1: 0, 1.0 new", Start("1.0"));
        Assert.Equal("2: 0, 1.0 new", Start("1.0"));
        Assert.Equal("3: 0, 1.0, 1.1 old", Start("1.1"));
        Assert.Equal("4: 0, 1.0, 1.1 old", Start("1.1"));
        // Four starts give five signals, as only the third brings a new version, and its "update"
        // follows its "launch".
        Assert.Equal(["launch", "launch", "launch", "update", "launch"], _heard);
    }

    [Fact]
    public void An_empty_history_of_an_old_user_gets_a_mark()
    {
        using (Open("0.9"))
        {
            UserPreferences.Session = 4;
            UserPreferences.AppAllVersions = [];
        }
        // An empty list with sessions on record gets "old_version" where a new user's list begins
        // with "0".
        Assert.Equal("5: old_version, 1.0 old", Start("1.0"));
    }

    [Fact]
    public void A_second_start_object_goes_before_it_counts_or_replaces_anything()
    {
        using var host = Open("1.0");
        for (var i = 0; i < 2; i++)
            host.Root.Add("Start", new StartAppPersistentContainer(), new DependencesBuilderProxy(), new StartApp());
        host.Frame();
        // Both objects carry a StartApp, yet the count is 1, so the second was gone before it
        // could count.
        Assert.Equal(1, UserPreferences.Session);
        Assert.False(DependencesBuilderProxy.Instance.IsGone);
        Assert.Single(Scenes.FindAll<StartApp>());
    }

    [Fact]
    public void A_language_that_is_not_there_changes_nothing()
    {
        using var host = Open("1.0");
        Languages.Add("en", "hello = Hello");
        Languages.Add("de", "hello = Hallo");
        UserPreferences.Language = "de";
        UserPreferences.Language = "xx";
        Assert.Equal("de", UserPreferences.Language);
    }

    private string Start(string version)
    {
        using var host = Open(version);
        // The listeners come before StartApp, because its signals go out without a frame being
        // played.
        Signals.Get<AppLaunchSignal>().AddListener(() => _heard.Add("launch"));
        Signals.Get<AppUpdateSignal>().AddListener(() => _heard.Add("update"));
        host.Root.Add("Start", new StartApp());
        return $"{UserPreferences.Session}: {UserPreferences.AppAllVersionsString} {(UserPreferences.IsOldUser ? "old" : "new")}";
    }

    private TestHost Open(string version) =>
        new(new HostOptions { Device = new DeviceOptions { HomeFolder = _home, AppVersion = version } });
}
