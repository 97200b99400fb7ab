using Director;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

/// <summary>The gates and alerts as they are drawn, played with a finger.</summary>
public sealed class OverlayPlayTests : IDisposable
{
    private const string Store = "https://example.org/rate";

    private readonly TestHost _host = new(new HostOptions
    {
        Seed = 1,
        WaitForContent = true,
        Device = new DeviceOptions { HasNetwork = true }
    });
    private readonly Driver _driver = new();
    private readonly ScreenController _controller;

    public OverlayPlayTests()
    {
        Layers.Define();
        AppSettings.Set("store-page", Store);
        Configurations.Register(nameof(RateConfigurationQ7), () => new RateConfigurationQ7());
        Configurations.Register(nameof(ScreenConfiguration), () => new ScreenConfiguration
        {
            _defaultScreenSet = new ScreenSet { _screenDatas = [.. GateScreens.All, .. AlertScreens.All] },
        });
        Content.Load("shared");
        _host.Frame();
        Languages.Load("shared/screens");
        _controller = _host.Root.Add(Overlays.Make()).Get<ScreenController>()!;
        _host.Root.Add("Rate", new RateUsQ7());
    }

    [Fact]
    public void The_star_leads_through_the_gate_to_the_store_and_is_gone_for_good()
    {
        (Playhouse.Core.UserPreferences.Session, RatePrefs.GameEnterCount) = (2, 1);
        _host.Root.Add("Hud", new Canvas()).Add(RateStarButton.Make(LayoutRect.At(Alignment.TopRight, (-30, -30), (150, 150))));
        Assert.Null(Scenes.Find("Star"));
        _host.Frame();

        Tap("Star");
        Assert.Equal(0, Garbage.Of(_host.Frame));
        Tap("Close");
        Assert.True(_controller.IsClear);
        Tap("Star");
        Tap(ScreenRig.RightAnswer(Scenes.Find<ParentGateScreen>()!).SceneObject.Parent!.Parent!.Name);

        // This host has no browser, which the log tells of.
        Assert.Single(_host.Entries, entry => entry.Text == $"Nothing here opens {Store}");
        Assert.Null(Scenes.Find("Star"));
        Assert.True(RatePrefs.IsStarShown && RatePrefs.IsStarDiscarded);
        Assert.Empty(_host.Errors);
    }

    [Theory]
    [InlineData(nameof(ScreenIds.ParentGate), "Close", "left")]
    [InlineData(nameof(ScreenIds.RateGate), "Close", "left")]
    [InlineData(nameof(ScreenIds.ConnectionAlert), "Okay", "")]
    [InlineData(nameof(ScreenIds.StorageFull), "Okay", "")]
    [InlineData(nameof(ScreenIds.DiskSpaceAlert), "Okay", "closed")]
    [InlineData(nameof(ScreenIds.Exit), "Stay", "")]
    public void A_double_tap_closes_only_its_own_screen(string screen, string button, string told)
    {
        var heard = "";
        Signals.Get<ParentGateCloseSignal>().AddListener(() => heard += "left");
        Signals.Get<CloseDiskSpaceAlert>().AddListener(() => heard += "closed");
        ScreenIds.StarRateGate.Show();
        GateScreens.All.Concat(AlertScreens.All).Single(data => data.InternalID.Name == screen).InternalID.Show();
        _host.Play(0.6f);

        Tap(Scenes.Find($"{screen}(copy)")!.Find(button)!.Rect.WorldBounds.Center, times: 2);
        Assert.Equal((1, told, false), (_controller.GetActiveScreensCount(), heard, _host.Host.IsEnding));
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void The_way_out_of_a_gate_calls_for_a_child_who_rests()
    {
        ScreenIds.ParentGate.Show();
        _host.Play(7);
        var close = Scenes.Find("Close")!.Transform;
        Assert.Equal(1, close.Scale.X, 0.01f);

        _driver.PlayUntil(() => close.Scale.X > 1.1f, seconds: 2);
        _driver.PlayUntil(() => close.Scale.X == 1);
    }

    [Fact]
    public void The_small_button_ends_the_app()
    {
        ScreenIds.Exit.Show();
        _host.Play(0.6f);
        Tap("Quit");
        Assert.True(_host.Host.IsEnding);
    }

    public void Dispose() => _host.Dispose();

    private void Tap(string name) => Tap(((Place)name).OnScreen(), times: 1);

    private void Tap(Vector2 point, int times)
    {
        for (var i = 0; i < times; i++)
            _driver.Tap(point);
        _host.Play(0.6f);
    }
}
