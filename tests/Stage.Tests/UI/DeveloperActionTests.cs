namespace Stage.Tests;

public sealed class DeveloperActionTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _done = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void An_action_is_run_by_name_and_by_the_key_only_where_that_is_allowed()
    {
        DeveloperOverlay.AddAction("Win", () => _done.Add("won"));
        DeveloperOverlay.AddAction("Skip", () => _done.Add("skipped"));

        Assert.True(DeveloperOverlay.Run("Win"));
        DeveloperOverlay.RunByKey();
        Assert.Equal(["won"], _done);

        DeveloperOverlay.RemoveAction("Win");
        DeveloperOverlay.HearsKey = true;
        DeveloperOverlay.RunByKey();
        Assert.Equal(["won", "skipped"], _done);
        Assert.False(DeveloperOverlay.Run("Win"));
        Assert.Equal("There is no action \"Win\", only: Skip", Assert.Single(_host.Entries).Text);
    }
}
