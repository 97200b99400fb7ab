/*
 * Checks the moving decorations of the menu one component at a time on a bare TestHost: the wheel
 * that follows, the clouds, the modifiers driven by a platform's place, and the parallax strip.
 * The tests build small transforms, often through Turned, play a frame so that the component takes
 * its starting state, then change the input and compare angles, visibility or positions.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class MenuDecorationTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(10, 30, 4)]
    [InlineData(-10, -30, -4)]
    [InlineData(-15, 5, 4)]
    [InlineData(175, 195, 4)]
    [InlineData(185, 165, -4)]
    public void The_following_wheel_goes_a_fifth_of_the_way_in_the_same_direction(float from, float to, float turn)
    {
        var (wheel, land) = (Turned(from), Turned(0));
        var follower = _host.Root.Add(new FollowMainMenuScrollContent { _followContent = wheel, _currentContent = land });
        // The follower takes the starting angle in this frame, so later it is the change that
        // counts and not the angle itself.
        _host.Frame();

        wheel.Angle = to;
        follower.OnUpdateContentPosition();
        Assert.Equal(turn, Calc.AngleBetween(0, land.Angle), 0.01f);
    }

    [Fact]
    public void The_following_wheel_shows_only_what_is_on_top()
    {
        var (wheel, land) = (Turned(0), Turned(0));
        // At first just the thing at 85 is near enough to the top. Turning the wheel by 50 moves
        // the land by 10, which brings the three to 95, 190 and -85, so now just the last one
        // shows.
        List<Transform> things = [Turned(85, land), Turned(180, land), Turned(-95, land)];
        var follower = _host.Root.Add(new FollowMainMenuScrollContent
        {
            _followContent = wheel,
            _currentContent = land,
            _followObjects = things,
        });
        _host.Frame();
        Assert.Equal([true, false, false], things.Select(thing => thing.SceneObject.Active));

        wheel.Angle = 50;
        follower.OnUpdateContentPosition();
        Assert.Equal([false, false, true], things.Select(thing => thing.SceneObject.Active));
    }

    [Theory]
    [InlineData(80, true)]
    [InlineData(85, false)]
    [InlineData(279, false)]
    [InlineData(280, true)]
    public void A_cloud_shows_within_80_degrees_of_the_top(float angle, bool shows)
    {
        var cloud = Turned(0);
        // Starts with the opposite state, so the check passes only if the call really switches the
        // cloud.
        cloud.SceneObject.Active = !shows;
        _host.Root.Add(new CloudMoveMainMenu { clouds = [cloud] }).CheckForVisible(angle, 0);
        Assert.Equal(shows, cloud.SceneObject.Active);
    }

    [Fact]
    public void Clouds_circle_on_while_hidden_and_when_all_tweens_end()
    {
        // Begins 85 degrees from the top, just outside the visible 80. In ten seconds it gets from
        // 275 to 284 and so comes into view; stopping while hidden, or with the killed tweens,
        // would leave it short.
        var cloud = Turned(275);
        _host.Root.Add(new CloudMoveMainMenu { clouds = [cloud] });
        _host.Play(1);
        Assert.False(cloud.SceneObject.Active);

        Tweens.KillAll();
        _host.Play(9);
        Assert.Equal(284, cloud.Angle, 0.05f);
        Assert.True(cloud.SceneObject.Active);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-1.5f, 0.5f)]
    [InlineData(7, 0)]
    public void Decorations_follow_their_platforms_way_to_the_middle(float x, float share)
    {
        var flag = _host.Root.Add("Flag", at: (1, 2, 3)).Transform;
        var caption = flag.SceneObject.Add(new UiGroup());
        OnScrollPropertyModifier[] modifiers =
        [
            new LocalPositionModifier { _vectorProperties = [new(flag, (0, -1), (2, 1))] },
            new SizeModifier { _vectorProperties = [new(flag, (1, 1), (2, 3))] },
            new CanvasGroupAlphaModifier { _canvasGroupProperties = [new(caption, 0.5f, 1)] },
        ];
        var platform = _host.Root.Add("Platform", at: (x, 4), [.. modifiers]);
        platform.Add(new ObjectPropertyModifierTargetSetter { _defaultTargetTransform = platform.Transform, _modifiers = modifiers });
        _host.Play(0.1f);

        // The vectors are offsets from where the flag began. With a share of 0.5 the offset is (1,
        // 0), which takes it from (1, 2) to (2, 2).
        Assert.Equal(new Vector3(1 + 2 * share, 1 + 2 * share), flag.LocalPosition);
        Assert.Equal(new Vector3(1 + share, 1 + 2 * share), flag.Scale);
        Assert.Equal(0.5f + share / 2, caption.Alpha);
    }

    [Fact]
    public void A_decoration_rests_until_it_is_given_a_platform_and_when_that_is_gone()
    {
        var caption = _host.Root.Add(new UiGroup { Alpha = 0.3f });
        var fade = _host.Root.Add(new CanvasGroupAlphaModifier { _canvasGroupProperties = [new(caption, 0, 1)] });
        var platform = Turned(0);
        var setter = _host.Root.Add(new ObjectPropertyModifierTargetSetter
        {
            _canSetOnStart = false,
            _defaultTargetTransform = platform,
            _modifiers = [fade],
        });
        _host.Frame();
        Assert.Equal(0.3f, caption.Alpha);

        setter.SetModifiersTarget(platform);
        _host.Frame();
        Assert.Equal(1, caption.Alpha);

        // Five units out would fade the caption to 0, but the platform is destroyed before the
        // next frame, so the last value has to stay.
        platform.Position = (5, 0);
        platform.SceneObject.DestroyNow();
        _host.Frame();
        Assert.Equal(1, caption.Alpha);
    }

    [Theory]
    [InlineData(ParallaxCustom.MoveDirection.MoveLeft, "abc", "bca")]
    [InlineData(ParallaxCustom.MoveDirection.MoveRight, "abc", "cab")]
    [InlineData(ParallaxCustom.MoveDirection.None, "abc", "cab")]
    [InlineData(ParallaxCustom.MoveDirection.MoveLeft, "", "")]
    public void Cycling_shifts_the_parts_in_place(ParallaxCustom.MoveDirection direction, string before, string after)
    {
        ParallaxCustom.Part[] parts = [.. before.Select(letter => new ParallaxCustom.Part { _index = letter })];
        // The parts are shifted within the array that was passed in, so whoever holds it sees the
        // new order.
        Assert.Same(parts, ParallaxCustom.CycleParts(direction, parts));
        Assert.Equal(after, string.Concat(parts.Select(part => (char)part.Index)));
    }

    [Fact]
    public void The_strip_slides_against_the_scroll_and_brings_its_parts_round()
    {
        var view = _host.Root.Add("Hud", new Canvas()).Add("View", LayoutRect.At(Alignment.TopLeft, (0, 0), (500, 500)))
            .Add(new ScrollView());
        view.SceneObject.Add("Content", LayoutRect.At(Alignment.TopLeft, (0, 0), (2000, 500)));
        // The parts all begin at the same place; it is the strip that spreads them out, one step
        // of 4 apart.
        var strip = _host.Root.Add(new ParallaxCustom { _step = 4, _scrollRect = view, part1 = Part(1), part2 = Part(2), part3 = Part(3) });

        // Scrolls in twentieths with a frame after each, so the strip can follow the way and not
        // just see its end.
        ScrollThrough(Enumerable.Range(0, 21));
        // Scrolling forward moves the strip left, and part 1 has come round to the right end.
        // Scrolling back restores the order.
        AssertStrip([2, 3, 1], left: -5 * 59 / 60f);
        ScrollThrough(Enumerable.Range(0, 21).Reverse());
        AssertStrip([1, 2, 3], left: -4);

        ParallaxCustom.Part Part(int index) => new() { _index = index, _transform = _host.Root.Add("Part", at: (0, 2)).Transform };

        void ScrollThrough(IEnumerable<int> steps)
        {
            foreach (var step in steps)
            {
                view.HorizontalShare = step / 20f;
                _host.Frame();
            }
        }

        // Left is the expected X of the first slot, and the others follow 4 apart: from -4 they
        // stand at -4, 0 and 4. The height of 2 must not change.
        void AssertStrip(int[] order, float left)
        {
            for (var i = 0; i < order.Length; i++)
            {
                Assert.Equal(order[i], strip.GetPart(i).Index);
                Assert.Equal(0, Vector3.Distance((left + 4 * i, 2), strip.GetPart(i)._transform.Position), 0.01f);
            }
        }
    }

    /// <summary>
    /// The angle is set after the thing is added, so under a parent it is the angle that the tests
    /// count from that parent's own turn.
    /// </summary>
    private Transform Turned(float angle, Transform? parent = null)
    {
        var thing = (parent?.SceneObject ?? _host.Root).Add("Thing").Transform;
        thing.Angle = angle;
        return thing;
    }
}
