/*
 * Checks the helpers of GameUtils together with extension methods for numbers, dates, lists,
 * transforms, rectangles and sounds. The plain calculations need no scene and compare results
 * directly. The others build objects on the test host and run it where time has to pass. Expected
 * values often rest on a deliberately lopsided setup, such as a scaled parent or a pivot off the
 * centre, so that a helper which ignores it fails.
 */
using static Playhouse.Core.GameUtils;

namespace Playhouse.Tests.Core;

public sealed class CoreHelperTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Width is divided by height as given: 1920 by 1080 is 16:9, but the same screen upright falls
    /// to NineteenToNine. The longer side has to come first, unlike in
    /// AspectDependedObjects.RatioOf.
    /// </summary>
    [Theory]
    [InlineData(2340, 1080, GameAspectRatio.NineteenToNine)]
    [InlineData(1920, 1080, GameAspectRatio.SixteenToNine)]
    [InlineData(2048, 1536, GameAspectRatio.FourToThree)]
    [InlineData(1080, 1920, GameAspectRatio.NineteenToNine)]
    public void Screens_are_told_apart_by_their_shape(int width, int height, GameAspectRatio expected) =>
        Assert.Equal(expected, GetAspectRatio(width, height));

    /// <summary>
    /// Fractions are cut towards zero, so -1.9 becomes -1 and not -2. Four billion seconds lie
    /// beyond the range of an int.
    /// </summary>
    [Theory]
    [InlineData(1.9, 1)]
    [InlineData(-1.9, -1)]
    [InlineData(4e9, 4_000_000_000)]
    public void Dates_count_whole_seconds_from_1970(double seconds, long expected)
    {
        // The date is marked Local, yet the count must be the same in any time zone, so UnixTime
        // has to take the clock reading as it stands without converting it.
        var date = new DateTime(1970, 1, 1, 0, 0, 0, DateTimeKind.Local) + TimeSpan.FromSeconds(seconds);
        Assert.Equal(expected, date.UnixTime());
        Assert.Equal(expected, expected.ToDateTime().UnixTime());
        Assert.Equal(DateTimeKind.Utc, expected.ToDateTime().Kind);
    }

    /// <summary>
    /// Both limits belong to the range: 1.5 and 0.5 are exactly 0.5 away from 1. NaN is not near to
    /// anything.
    /// </summary>
    [Theory]
    [InlineData(1.5f, true)]
    [InlineData(0.5f, true)]
    [InlineData(1.6f, false)]
    [InlineData(float.NaN, false)]
    public void Numbers_are_nearly_equal_up_to_and_with_the_given_distance(float number, bool expected) =>
        Assert.Equal(expected, number.IsNearlyEqual(1, 0.5f));

    /// <summary>
    /// The separator is written once there is text before it. An empty item in the middle therefore
    /// leaves two commas, while an empty first item leaves none. Items that fail the filter add
    /// neither text nor separator.
    /// </summary>
    [Theory]
    [InlineData("a,,b", "a", "", "b")]
    [InlineData("a", "", "a")]
    [InlineData("a,b", "a", "skip", "b")]
    public void Joined_texts_begin_without_a_separator(string expected, params string[] items) =>
        Assert.Equal(expected, items.GetSingleStringFromList(",", item => item != "skip"));

    [Theory]
    [InlineData('b', 1)]
    [InlineData('x', -1)]
    public void The_first_match_in_a_row_has_a_number(char wanted, int expected) => Assert.Equal(expected, "abb".FindIndex(c => c == wanted));

    [Fact]
    public void Zero_counts_as_a_positive_side() => Assert.Equal((1, -1, 1), new Vector3(0, -3, 2).GetSignedVectorOne());

    [Fact]
    public void Shuffling_changes_the_list_itself_and_loses_nothing()
    {
        IList<int> list = [.. Enumerable.Range(0, 50)];
        int[] array = [.. list];
        Assert.Same(list, list.Shuffle());
        Assert.Same(array, array.Shuffle());
        // With 50 items, a fair shuffle that leaves them in order is too unlikely to matter.
        // Comparing the sorted items then shows that none was lost or doubled.
        Assert.NotEqual(Enumerable.Range(0, 50), list);
        Assert.NotEqual(Enumerable.Range(0, 50), array);
        Assert.Equal(Enumerable.Range(0, 50), list.Order());
        Assert.Equal(Enumerable.Range(0, 50), array.Order());
    }

    [Fact]
    public void A_timeout_waits_in_game_time_and_ends_with_its_object()
    {
        var calls = 0;
        var (stays, goes) = (_host.Root.Add("Stays"), _host.Root.Add("Goes"));
        stays.Transform.Timeout(0.5f, () => calls++);
        goes.Transform.Timeout(0.5f, () => calls++);
        // Switching the object off is enough to stop its timeout, so after 0.8 seconds one call
        // has arrived and not two.
        goes.Active = false;
        _host.Play(0.4f);
        Assert.Equal(0, calls);
        _host.Play(0.4f);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Setting_one_coordinate_keeps_the_others()
    {
        var parent = _host.Root.Add("Parent", at: (1, 2, 3));
        var child = parent.Add("Child", at: (4, 5, 6)).Transform;
        // Scaling the parent moves the child from (5, 7, 9) to (1 + 2 * 4, 2 + 2 * 5, 3 + 2 * 6) =
        // (9, 12, 15), so world and local coordinates differ from here on.
        parent.Transform.Scale = (2, 2, 2);

        child.SetPositionX(5);
        Assert.Equal((5, 12, 15), child.Position);
        child.SetPositionY(4);
        Assert.Equal((5, 4, 15), child.Position);
        child.SetPositionZ(7);
        Assert.Equal((5, 4, 7), child.Position);
        // Taking off the parent's place and halving gives (5 - 1) / 2, (4 - 2) / 2 and (7 - 3) /
        // 2.
        Assert.Equal((2, 1, 2), child.LocalPosition);

        child.SetLocalPositionX(7);
        Assert.Equal((7, 1, 2), child.LocalPosition);
        child.SetLocalPositionY(8);
        Assert.Equal((7, 8, 2), child.LocalPosition);
        child.SetLocalPositionZ(9);
        Assert.Equal((7, 8, 9), child.LocalPosition);

        child.SetRotationXYZ((0, 30, 10));
        child.SetRotationZ(50);
        // Angles are compared by distance to allow for rounding.
        Assert.True(Vector3.Distance((0, 30, 50), child.Angles) < 0.01f, $"{child.Angles}");
    }

    [Fact]
    public void Children_are_copied_in_order_and_switched_on()
    {
        var (from, to) = (_host.Root.Add("From"), _host.Root.Add("To"));
        from.Add("Pear");
        // Plum is off in the source, so its copy can be on only because of the enable flag.
        from.Add("Plum").Active = false;
        to.Transform.AddChildrenOf(from.Transform, enable: true);
        Assert.Equal(["Pear(copy)", "Plum(copy)"], to.Transform.Children.Select(c => c.SceneObject.Name));
        Assert.True(to.Transform.GetLastChildObject().Active);
    }

    [Fact]
    public void Each_corner_of_a_rectangle_can_be_placed()
    {
        // The pivot lies 10 from the left and at the top edge. To bring the left bottom corner to
        // (300, 200), the pivot has to go to (310, 220).
        var rect = _host.Root.Add("Card", new LayoutRect { Pivot = (0.25f, 1), Size = (40, 20) }).Rect;
        (Action<Vector2> Place, int Corner)[] corners =
        [
            (rect.SetLeftBottomPosition, 0), (rect.SetLeftTopPosition, 1), (rect.SetRightTopPosition, 2), (rect.SetRightBottomPosition, 3),
        ];
        Span<Vector3> found = stackalloc Vector3[4];
        foreach (var (place, corner) in corners)
        {
            place((300, 200));
            rect.GetCorners(found);
            Assert.Equal((300, 200), found[corner]);
        }
    }

    [Fact]
    public void A_rectangle_grows_around_its_pivot()
    {
        var board = _host.Root.Add("Board", new LayoutRect { Size = (500, 500) });
        // The anchors span the whole board, so the size depends on the parent too. SetWidth and
        // SetHeight must still reach the given final size without moving the pivot.
        var rect = board.Add("Card", new LayoutRect { LowerAnchor = (0, 0), UpperAnchor = (1, 1), Pivot = (0.25f, 1), Size = (40, 20) }).Rect;
        var place = rect.Position;
        rect.SetWidth(80);
        rect.SetHeight(60);
        Assert.Equal((80, 60), rect.GetSize());
        Assert.Equal(place, rect.Position);
    }

    [Fact]
    public void Sounds_take_a_free_source_or_a_new_one()
    {
        var radio = _host.Root.Add("Radio").Transform;
        // A clip without samples is over at once, so the sources are free again after a short
        // play.
        var clip = SoundClip.FromSamples("silence", []);
        Assert.Null(radio.PlaySound(null, 1));

        var first = radio.PlaySound(clip, 0.5f);
        // No frame has run since the first call, so the first source is still taken and a second
        // one is needed.
        var second = radio.PlaySound(clip, 1);
        Assert.NotSame(first, second);
        _host.Play(0.1f);
        Assert.Same(first, radio.PlaySound(clip, 1));
    }

    [Fact]
    public void An_instance_stands_upright_at_its_makers_place()
    {
        var maker = _host.Root.Add("Maker", at: (3, 4)).Transform;
        var template = _host.Root.Add("Bell", at: (1, 1), new SoundSource(), new SoundSource { Volume = 0.5f });
        template.Transform.Scale = (5, 5);

        // The second source is passed on purpose: the volume of 0.5 shows that the matching
        // component of the copy is returned, not the first one found.
        var bell = maker.CreateInstance(template.GetAll<SoundSource>()[1]);
        Assert.Equal(0.5f, bell.Volume);
        Assert.Equal(maker.Position, bell.Transform.Position);
        // The copy drops the template's scale of 5 as well as its place.
        Assert.Equal(Vector3.One, bell.Transform.Scale);
    }
}
