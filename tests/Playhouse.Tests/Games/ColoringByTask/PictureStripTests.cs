using Director;
using Director.Trials;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureStripTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly Driver _driver = new();

    public PictureStripTests()
    {
        Scenes.Permanent.Root.Add("Store", new AutoPrefsProxy());
        Scenes.Register<StripTrial>("Strip");
        Scenes.Load("Strip");
        _host.Play(1);
    }

    private static ScrollView Row => Scenes.Find<ScrollView>()!;

    private static IEnumerable<string> Shown => Scenes.FindAll<ColoringMenuItemVisualization>().Select(item => item._spriteRenderer!.Sprite!.Name);

    private static string Ways => string.Concat(Scenes.FindAll<ColoringSelectStrategy>().Select(way => way.SceneObject.Find("Glow")!.Active ? 'x' : '-'));

    public void Dispose()
    {
        var entries = _host.Entries.ToList();
        _host.Dispose();
        Assert.Empty(entries);
    }

    [Fact]
    public void A_painted_picture_hangs_colored_where_the_row_was_left()
    {
        Assert.Equal(0, Row.HorizontalShare, 0.001f);
        Assert.Equal(12, Shown.Count(name => name.EndsWith("-icon", StringComparison.Ordinal)));

        _driver.Wheel((960, 500), -4);
        _driver.Play(1);
        var left = Row.HorizontalShare;
        Assert.InRange(left, 0.3f, 0.6f);
        _driver.Tap("frog");
        _driver.PlayUntil(() => Scenes.Find<ScrollView>() == null);
        _driver.Play(0.5f);
        _driver.Tap("StripTrialPainting(copy)");
        _driver.Play(0.5f);

        Assert.Equal(left, Row.HorizontalShare, 0.001f);
        Assert.Equal("frog-icon-colored", Assert.Single(Shown, name => name.EndsWith("-colored", StringComparison.Ordinal)));
    }

    [Fact]
    public void Of_two_pictures_that_are_tapped_at_once_one_opens()
    {
        _driver.Press("chick", finger: 1);
        _driver.Press("pig", finger: 2);
        _driver.ReleaseAll();
        _driver.Play(0.5f);
        Assert.Null(Scenes.Find<ScrollView>());
    }

    [Fact]
    public void Only_the_chosen_way_to_play_shines()
    {
        Assert.Equal("x----", Ways);
        _driver.Tap("Way minus");
        Assert.Equal("---x-", Ways);
        _driver.Tap("Way letters");
        Assert.Equal(("-x---", 1), (Ways, PrefsKeyData.Strategy.ReadNumber()));
    }

    [Fact]
    public void The_row_nudges_until_a_finger_takes_it_and_there_are_hills_everywhere()
    {
        _driver.Play(1.2f);
        Assert.True(Row.HorizontalShare > 0.01f);
        foreach (var (from, to) in ((int, int)[])[(1800, 100), (100, 1800)])
            for (var i = 0; i < 8; i++)
            {
                _driver.Drag((from, 300), (to, 300));
                for (var frame = 0; frame < 20; frame++)
                {
                    _driver.Frame();
                    AssertHills();
                }
            }
        _driver.Play(2);
        Assert.Equal(0, Row.HorizontalShare, 0.001f);
    }

    private static void AssertHills()
    {
        var hills = Scenes.Find<ScrollableItem>()!.Children;
        Assert.InRange(hills[0].Position.X, -100, -6.6f);
        Assert.InRange(hills[^1].Position.X, 6.6f, 100);
    }
}
