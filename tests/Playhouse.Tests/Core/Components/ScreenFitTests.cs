/*
 * Checks components that fit objects to the screen, the camera, a texture or a text. The tests
 * build a small tree on a host with a 16:9 view, then read active flags, positions or layout
 * sizes. Some results are read with no frame in between, so those components must act as soon as
 * they are added or a rectangle changes; others get one frame first.
 */
namespace Playhouse.Tests.Core;

public sealed class ScreenFitTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// 1024 / 768 is 1.333 and counts as 4:3 in both orientations, while 1.345 is already outside
    /// the tolerance.
    /// </summary>
    [Theory]
    [InlineData(1024, 768, AspectRatio.Aspect_4by3)]
    [InlineData(768, 1024, AspectRatio.Aspect_4by3)]
    [InlineData(1345, 1000, AspectRatio.AspectOthers)]
    [InlineData(1920, 1080, AspectRatio.AspectOthers)]
    public void Tablets_are_told_from_other_screens_however_they_are_held(float width, float height, AspectRatio expected) =>
        Assert.Equal(expected, AspectDependedObjects.RatioOf(width, height));

    [Fact]
    public void Only_the_first_objects_for_this_screen_are_shown()
    {
        SceneObject[] things = [.. "abc".Select(c => _host.Root.Add(c.ToString()))];
        _host.Root.Add(new AspectDependedObjects
        {
            targetApects =
            [
                new() { ratio = AspectRatio.Aspect_4by3, dependentObjects = [things[0]] },
                new() { ratio = AspectRatio.AspectOthers, dependentObjects = [things[1]] },
                new() { ratio = AspectRatio.AspectOthers, dependentObjects = [things[2]] },
            ],
        });
        // The third object is meant for this ratio too, yet stays hidden because the entry before
        // it has matched. The order of the list therefore matters.
        Assert.Equal([false, true, false], things.Select(t => t.Active));
    }

    [Fact]
    public void Where_nothing_is_meant_for_this_screen_all_stays_hidden_and_the_log_says_so()
    {
        var thing = _host.Root.Add("Thing");
        _host.Root.Add(new AspectDependedObjects
        {
            targetApects = [new() { ratio = AspectRatio.Aspect_4by3, dependentObjects = [thing] }],
        });
        Assert.False(thing.Active);
        Assert.Contains("AspectOthers", Assert.Single(_host.Errors));
    }

    [Fact]
    public void What_is_placed_by_the_camera_finds_its_edge_and_what_stands_beside_that_follows()
    {
        var edge = new SceneObject("Edge");
        // The sign is added before the edge it depends on has a place, and the edge joins the
        // scene after the camera. The result must not hang on this order.
        var sign = _host.Root.Add("Sign", at: (0, 1, 2), new RelatedPosition { _relatedTransform = edge.Transform, _deltaX = -1.5f });
        var camera = _host.Root.Add("Camera", at: (3, 0), new Camera { Size = 5 });
        edge.Add(new CameraRelatedPosition { _relatedTransform = camera.Transform });
        _host.Root.Add(edge);
        var cloud = _host.Root.Add("Cloud", at: (7, 0, 9), new YValueController { _regularScreenYValue = 4, _wideScreenYValue = 6 });
        _host.Frame();
        // Size is half the height of the view, so half the width is 5 * 16 / 9 = 8.889. With the
        // camera at 3 the right edge lies at 11.889, and the sign 1.5 to the left of it.
        Assert.Equal(3 + 5 * 16 / 9f, edge.Transform.Position.X, 0.001f);
        Assert.Equal(edge.Transform.Position.X - 1.5f, sign.Transform.Position.X, 0.001f);
        Assert.Equal((1, 2), (sign.Transform.Position.Y, sign.Transform.Position.Z));
        // The regular height is chosen on this screen, x is kept and depth is set to 0.
        Assert.Equal((7, 4, 0), cloud.Transform.Position);
    }

    [Fact]
    public void A_strip_is_held_at_the_left_and_longer_on_a_narrow_screen()
    {
        _host.Root.Add(new Camera());
        var strip = _host.Root.Add("Hud", new Canvas()).Add("Strip", LayoutRect.Fill(), new ResolutionRelatedRect());
        _host.Frame();
        // The strip was added as a filling rectangle, so its size, its pivot at the left middle
        // and its zero offset are the work of the component. With that pivot the extra length goes
        // to the right.
        Assert.Equal(8900 + 444.444f, strip.Rect.Size.X, 0.01f);
        Assert.Equal((0, 0.5f), strip.Rect.Pivot);
        Assert.Equal((0, 0), strip.Rect.AnchoredPosition);
    }

    [Fact]
    public void A_picture_is_as_high_as_its_texture_wants()
    {
        var picture = new RawImageAspectRatio { Texture = new Texture(200, 100) };
        var rect = _host.Root.Add("Hud", new Canvas()).Add("Picture", LayoutRect.At(Alignment.Center, size: (300, 10)), picture).Rect;
        // The height follows from the width by the texture's shape: 300 * 100 / 200 = 150,
        // whatever height was asked for.
        Assert.Equal((300, 150), rect.Size);
        // A width of zero leaves the height of 20 as it is instead of pressing it to zero.
        rect.Size = (0, 20);
        Assert.Equal((0, 20), rect.Size);
        rect.Size = (80, 20);
        Assert.Equal((80, 40), rect.Size);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void A_layout_makes_room_for_a_rectangle_or_a_text(bool horizontal, bool vertical)
    {
        var (forRect, forText) = (new LayoutOverrides(), new LayoutOverrides());
        var text = new Label { Text = "Hello" };
        var hud = _host.Root.Add("Hud", new Canvas());
        var child = hud.Add("Child", LayoutRect.At(Alignment.Center, size: (70, 30)));
        hud.Add("Text", text);
        hud.Add("Row", forRect);
        hud.Add("Other row", forText);
        var rect = hud.Add("Fit",
            new ParentSizeFit
            {
                parent = forRect,
                child = child.Rect,
                horizontal = horizontal,
                vertical = vertical,
                horizontalPadding = 5,
                verticalPadding = 6,
            },
            new ParentSizeFitToText
            {
                parent = forText,
                text = text,
                horizontal = horizontal,
                vertical = vertical,
                horizontalPadding = 7
            }).Rect;
        // The child changes after the fitters were added, so they must measure again. Changing the
        // size of Fit itself comes last before the check, and no frame runs in between.
        child.Rect.Size = (90, 40);
        rect.Size = (1, 1);

        // Width is 90 + 5 and height 40 + 6. A direction that is switched off leaves its override
        // at null, which is different from a minimum of zero.
        Assert.Equal((horizontal ? 95 : null, vertical ? 46f : null), (forRect.MinWidth, forRect.MinHeight));
        // No vertical padding was given for the text, so its preferred height is expected alone.
        Assert.Equal((horizontal ? text.PreferredWidth + 7 : null, vertical ? (float?)text.PreferredHeight : null),
            (forText.MinWidth, forText.MinHeight));
    }
}
