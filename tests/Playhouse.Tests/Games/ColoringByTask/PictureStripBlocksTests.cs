using Director.Trials;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureStripBlocksTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true, ExtraPacks = TrialScenes.Packs });

    public PictureStripBlocksTests() => _host.Root.Add("Store", new AutoPrefsProxy());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Hills_that_leave_on_one_side_come_in_again_on_the_other()
    {
        var row = _host.Root.Add("Row");
        Transform[] hills = [.. "abc".Select(name => row.Add(name.ToString(), at: (0, 7)).Transform)];
        var item = row.Add(new ScrollableItem { _content = row.Transform, _children = hills, itemSpacing = 2 });
        var scroll = _host.Root.Add("Scroll", at: (1, 0)).Add(new InfiniteScroll { outOfBoundsThreshold = 2 });
        var content = _host.Root.Add("Content", at: (5, 0), new LayoutRect()).Rect;
        scroll.OnViewScroll((0, 0));

        _host.Root.Add(new ScrollCustomizer { _content = content, _infiniteScroll = scroll }).Customize(row);
        Assert.Equal("a4 b6 c8", Places());

        var transmitter = _host.Root.Add(new ScrollContentVector2Transmitter());
        transmitter._setVector2.Add(scroll.OnViewScroll);
        content.Position = Vector3.Zero;
        transmitter.SetVector2((0.5f, 1));
        Assert.Equal("a-1 b1 c3", Places());

        content.Position = (-3, 0, 0);
        transmitter.SetOnlyX(0.5f);
        Assert.Equal("b-2 c0 a2", Places());

        content.Position = (3, 0, 0);
        transmitter.SetOnlyX(0.4f);
        Assert.Equal("a2 b4 c6", Places());
        Assert.All(hills, hill => Assert.Equal(7, hill.Position.Y));

        string Places() => string.Join(' ',
            item.Children.Select(hill => FormattableString.Invariant($"{hill.SceneObject.Name}{hill.Position.X:0}")));
    }

    [Fact]
    public void The_row_is_where_it_was_left_and_nudges_until_it_is_stopped()
    {
        var scroll = _host.Root.Add("Hud", new Canvas()).Add("View", LayoutRect.Fill()).Add(new ScrollView { Vertical = false });
        scroll.SceneObject.Add("Content", new LayoutRect { Size = (4000, 1080), Pivot = (0, 0.5f) });
        var holder = scroll.SceneObject.Add(new ScrollPositionHolder { _scrollRect = scroll });
        _host.Frame();
        holder.Setup();
        Assert.Equal(0, scroll.HorizontalShare, 0.001f);
        scroll.HorizontalShare = 0.7f;
        holder.SaveFloatNumber();
        scroll.HorizontalShare = 0.2f;
        holder.Setup();
        Assert.Equal(0.7f, scroll.HorizontalShare, 0.001f);

        var nudge = scroll.SceneObject.Add(new TweenScrollRect
        {
            _scrollRect = scroll,
            _scrollData = new ScrollData
            {
                TargetNormalizedPosition = -0.2f,
                IsRelative = true,
                Delay = 0.5f,
                Duration = 0.5f,
                LoopCount = 2,
                LoopType = Loop.BackAndForth,
            },
        });
        nudge.Stop();
        nudge.Scroll();
        _host.Play(1);
        Assert.Equal(0.5f, scroll.HorizontalShare, 0.02f);
        _host.Play(1);
        Assert.Equal(0.7f, scroll.HorizontalShare, 0.001f);
        nudge.Scroll();
        _host.Play(0.75f);
        nudge.Stop();
        _host.Play(1);
        Assert.Equal(0.6f, scroll.HorizontalShare, 0.02f);
    }

    [Theory]
    [InlineData(2, "0 0 35")]
    [InlineData(99, "35 0 0")]
    public void The_button_of_the_stored_way_to_play_comes_to_the_front(int stored, string orders)
    {
        PrefsKeyData.Strategy.Save(stored);
        SpriteRenderer[] buttons = [.. Enumerable.Range(0, 3).Select(_ => _host.Root.Add("Button").Add(new SpriteRenderer()))];
        _host.Root.Add(new ActivateStrategyButton
        {
            _coloringSelectStrategies = [.. buttons.Select((_, i) => new ColoringSelectStrategy { _selectedStrategy = i })],
            _rendererSortings = [.. buttons.Select(button => new SpriteRendererSortingSetterProxy { _renderer = button })],
        }).SelectButton();
        Assert.Equal(orders, string.Join(' ', buttons.Select(button => button.Order)));
    }

    [Fact]
    public void Painted_pictures_are_shown_colored_and_never_turned_twice()
    {
        var items = (ColoringMenuItemVisualization[])[AddItem("white"), AddItem("painted")];
        items[1]._prefsFilter.SetCondition(true);
        var menu = _host.Root.Add("Menu").Add(new ColoringMenuItemsVisualizationContainer { _menuItems = items });
        var completed = 0;
        menu._loadComplete.Add(() => completed++);

        foreach (var times in (int[])[1, 2])
        {
            menu.LoadAssets();
            _host.Play(0.2f);
            Assert.Equal(times, completed);
            Assert.Equal(("mark-dot", "mark-star"), (items[0]._spriteRenderer!.Sprite?.Name, items[1]._spriteRenderer!.Sprite?.Name));
            Assert.Equal((10, 100), (MathF.Round(items[0].Transform.Angle), MathF.Round(items[1].Transform.Angle)));
        }

        items[0]._defaultSpriteReference = "trials/nowhere";
        items[1]._prefsFilter.SetCondition(false);
        menu.LoadAssets();
        _host.Play(0.2f);
        Assert.Equal((2, "mark-star"), (completed, items[1]._spriteRenderer!.Sprite!.Name));
        Assert.Single(_host.Entries);
    }

    [Fact]
    public void A_menu_that_is_gone_shows_nothing_more()
    {
        var item = AddItem("white");
        var menu = item.SceneObject.Add(new ColoringMenuItemsVisualizationContainer { _menuItems = [item] });
        menu._loadComplete.Add(() => Assert.Fail("It is gone"));
        menu.LoadAssets();
        item.SceneObject.DestroyNow();
        _host.Play(0.5f);
        Assert.Null(item._spriteRenderer!.Sprite);
        Assert.Empty(_host.Entries);
    }

    private ColoringMenuItemVisualization AddItem(string name)
    {
        var picture = _host.Root.Add(name, new Image(), new PrefsFilter());
        picture.Transform.Angle = 10;
        var item = picture.Add(new ColoringMenuItemVisualization
        {
            _spriteRenderer = picture.Get<Image>(),
            _defaultSpriteReference = "trials/mark-dot",
            _coloredSpriteReference = "trials/mark-star",
            _coloredSpriteRotation = 90,
        });
        item.SetPrefsFilter();
        item._prefsFilter.CachePrefNameByString(name);
        return item;
    }
}
