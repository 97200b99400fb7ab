using Director;
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell.Fair;

public sealed class FairWidgetTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        var errors = _host.Errors.ToList();
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Fact]
    public void A_pool_takes_back_its_own_and_destroys_the_rest()
    {
        var pool = _host.Root.Add("Pool")
            .Add(new SimpleObjectPool { template = new Template("Ball", static () => new SceneObject("Ball")) });
        var other = _host.Root.Add("Other").Add(new SimpleObjectPool { template = pool.template });
        SceneObject own = pool.GetObject(), foreign = other.GetObject(), plain = _host.Root.Add("Plain");
        foreach (var thing in new[] { own, own, foreign, plain })
            pool.ReturnObject(thing);
        _host.Frame();
        Assert.Equal((false, null, null), (own.Active, foreign.Alive(), plain.Alive()));
        Assert.Equal((own, _host.Root, true), (pool.GetObject(), own.Parent, own.Active));
        Assert.NotSame(own, pool.GetObject());
    }

    [Fact]
    public void Dots_follow_the_page_on_which_the_row_rests()
    {
        var view = new SceneObject("View", LayoutRect.At(Alignment.Center, size: (400, 200)));
        var row = view.Add("Row", LayoutRect.At(Alignment.Left, size: (1600, 200)));
        for (var i = 0; i < 4; i++)
            row.Add("Page", LayoutRect.At(Alignment.Left, (400 * i, 0), (400, 200)));
        var scroll = view.Add(new CustomScrollRect { Vertical = false, SnapsToChildren = true });
        var template = new SceneObject("Dot", LayoutRect.At(Alignment.Center, size: (20, 20)), new Image()) { Active = false };
        var dots = new SceneObject("Dots", LayoutRect.Fill());
        dots.Add(template);
        dots.Add(new ScrollRectDots { scrollRect = scroll, dotTemplate = template });
        var canvas = _host.Root.Add("Canvas", new Canvas());
        canvas.Add(view);
        canvas.Add(dots);
        _host.Play(0.1f);
        scroll.ScrollTo(2);
        _host.Play(0.1f);
        Assert.Equal("..O.", Shown());
        scroll.ScrollNext();
        _host.Play(0.4f);
        Assert.Equal("...O", Shown());
        _host.Play(1);

        var driver = new Driver();
        driver.Carry(Screen.All.Center + (-150, 50), Screen.All.Center + (100, 50));
        Assert.Equal("..O.", Shown());
        driver.Release();
        _host.Play(1);

        dots.Active = false;
        dots.Active = true;
        _host.Play(1);
        Assert.Equal("..O.", Shown());

        string Shown() => string.Concat(dots.Transform.Children.Skip(1)
            .Select(static dot => dot.SceneObject.Get<Image>()!.Color == Color.White ? 'O' : '.'));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-10, 1)]
    [InlineData(-60, 0)]
    public void Only_a_tap_on_a_row_counts_as_one(float dragged, int taps)
    {
        var view = new SceneObject("View", LayoutRect.At(Alignment.Center, size: (400, 200)));
        view.Add("Row", LayoutRect.At(Alignment.Left, size: (1600, 200)));
        view.Add(new ScrollView { Vertical = false });
        view.Add(new ScrollStopHandler());
        _host.Root.Add("Canvas", new Canvas()).Add(view);
        _host.Frame();
        var heard = 0;
        ScrollStopHandler.OnStopScrolling.Add(() => heard++);
        new Driver().Drag(Screen.All.Center, Screen.All.Center + (dragged, 0));
        Assert.Equal(taps, heard);
    }

    [Fact]
    public void A_ring_of_things_follows_a_swipe_and_goes_round()
    {
        Transform[] things = [.. Enumerable.Range(0, 3).Select(_ => new SceneObject("Thing").Transform)];
        var ring = new SceneObject("Ring");
        foreach (var thing in things)
            ring.Add(thing.SceneObject);
        var follower = ring.Add(new FollowOnSwipe { speed = 2, distance = 10, followingObjects = things });
        _host.Root.Add(ring);
        _host.Frame();
        Assert.Equal((-10, "0 10 20"), (ring.Transform.LocalPosition.X, Places()));
        follower.ScrollMove(-4, isUpdate: false);
        Assert.Equal("-2 8 18", Places());
        follower.ScrollMove(0, isUpdate: true);
        Assert.Equal("28 8 18", Places());
        follower.ScrollTween();
        _host.Play(0.6f);
        Assert.Equal("8 18 28", Places());

        string Places() => string.Join(' ', things.Select(thing => FormattableString.Invariant($"{thing.LocalPosition.X:0}")));
    }

    [Theory]
    [InlineData(-10, -11.2f)]
    [InlineData(10, 10.5f)]
    [InlineData(14, 0)]
    [InlineData(0.05f, 0)]
    public void A_ride_keeps_its_distance_on_paper(float at, float wanted)
    {
        var ride = _host.Root.Add("Ride", at: (at, 0)).Add(new AttractionPositionController());
        _host.Frame();
        Assert.Equal(wanted, ride.positionX, 0.001f);
    }

    [Fact]
    public void A_panel_shows_a_game_and_a_toggle_one_of_two_things()
    {
        var panel = _host.Root.Add(new GamePanelController { iconImage = new(), nameLabel = new(), sizeLable = new() });
        Languages.Add("en", "downloads-unit = MB");
        var icon = new Sprite(new Bitmap(1, 1));
        panel.Setup(new Item("Farm", "12.5", icon), new ShopScrollList());
        Assert.Equal(("Farm", "12.5 MB", icon), (panel.nameLabel.Text, panel.sizeLable.Text, panel.iconImage.Sprite));

        var toggle = _host.Root.Add(new ToggleController { toggleOff = _host.Root.Add("Off"), toggleOn = _host.Root.Add("On") });
        toggle.toggle(false);
        Assert.Equal((true, false), (toggle.toggleOff.Active, toggle.toggleOn.Active));
    }
}
