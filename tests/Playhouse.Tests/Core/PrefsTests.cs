namespace Playhouse.Tests.Core;

public sealed class PrefsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_saved_store_is_there_in_the_next_run()
    {
        var store = Prefs.Load("user-prefs");
        store.Set("stars", 3);
        store["versions"] = new[] { "1.0", "1.1" };
        Assert.True(store.Save());
        var home = Path.GetDirectoryName(Folders.Data);

        _host.Host.Dispose();
        using var next = new TestHost(new HostOptions { Device = new() { HomeFolder = home } });

        Assert.NotSame(store, Prefs.Load("user-prefs"));
        Assert.Equal(3, Prefs.Load("user-prefs").Get("stars", 0));
        Assert.Equal(["1.0", "1.1"], Prefs.Load("user-prefs").Get<string[]>("versions")!);
        Assert.Equal(["prefs-user-prefs.txt"], Directory.GetFiles(Folders.Data).Select(Path.GetFileName));
    }
}
