/*
 * Checks what a camera's record, a camera action and the shape of the screen do to what is seen.
 * The tests make a page from tables, open it as a TinyBook and then read the camera or the place
 * of a node. PageWithCamera puts the camera on node 5 and adds action 1, which moves it and notes
 * its start, end and stop. Heard gives the notes made since it was last read.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using Orientation = Playhouse.Books.ScreenOrientationManager.ScreenOrientation;

namespace Playhouse.Tests.Books;

public sealed class CameraTests
{
    /// <summary>
    /// The size is 14.5 times the zoom on a page that lies. Upright it is 16/9 of that, 25.78, but
    /// not in a hud, which leaves the orientation at Unknown: 14.5 x 2 = 29.
    /// </summary>
    [Theory]
    [InlineData("scene2d", "landscape", 1, 14.5f)]
    [InlineData("scene2d", "portrait", 1, 25.777779f)]
    [InlineData("scene2d", "landscape", 0.5f, 7.25f)]
    [InlineData("hud", "portrait", 2, 29)]
    public void It_sees_as_much_as_its_record_says(string scene, string orientation, float zoom, float size)
    {
        using var book = new TinyBook(PageWithCamera(scene, ("orientation", orientation), ("zoom", zoom)));
        Assert.Equal(size, CameraOf(book).renderCamera!.Size, 4);
        Assert.Equal(
            scene == "hud" ? Orientation.Unknown : Enum.Parse<Orientation>(orientation, ignoreCase: true),
            book.Player.screenOrientationManager.Orientation);
    }

    [Fact]
    public void An_action_leads_it_to_a_place_and_a_zoom()
    {
        using var book = new TinyBook(PageWithCamera("scene2d"));
        book.Call("1.Start");
        book.Host.Play(0.5f);
        // Half of the action's one second has passed, so the size is on its way from 14.5 to 14.5
        // x 0.5 = 7.25.
        Assert.InRange(CameraOf(book).renderCamera!.Size, 8, 14);
        book.Host.Play(0.6f);
        Assert.Equal((7.25f, new Vector3(3, 4, -20)), (CameraOf(book).renderCamera!.Size, CameraOf(book).Transform.LocalPosition));
        Assert.Equal("start end", book.Heard);

        // Stopped at once, the action tells of the stop and not of an end.
        book.Call("1.Start 1.Stop");
        Assert.Equal("start stop", book.Heard);
    }

    /// <summary>
    /// The shifts fit 14.625 times the difference between the screen's ratio of long to short side
    /// and 16/9. At 4:3 that is 26 - 19.5 = 6.5 inward: to the right for the left side, down for
    /// the top of an upright screen. At 2:1 it is 3.25 outward, halved by the zoom of 0.5. The top
    /// of a lying screen doesn't shift.
    /// </summary>
    [Theory]
    [InlineData("left", Orientation.Landscape, 4, 3, 26.5f, 1)]
    [InlineData("right", Orientation.Landscape, 2, 1, 21.625f, 1)]
    [InlineData("top", Orientation.Landscape, 4, 3, 20, 1)]
    [InlineData("top", Orientation.Portrait, 3, 4, 20, -5.5f)]
    [InlineData("", Orientation.Landscape, 4, 3, 20, 1)]
    public void An_anchor_goes_along_with_its_side_of_the_screen(
        string side, Orientation orientation, int width, int height, float x, float y)
    {
        var anchor = new Table { ["side"] = side, ["zoom"] = side == "right" ? 0.5f : 1 };
        var leaf = Node(5, ("position", new Vector3(20, 1, 0)), ("components", new Table { ["anchor"] = anchor }));
        using var book = new TinyBook(Page([leaf]));
        var node = book.Get<Node>(5);
        Assert.Equal(new Vector3(20, 1, 0), node.Transform.Position);
        node.Get<AnchorComponent>()!.UpdatePosition(orientation, new Rect(0, 0, width, height));
        Assert.Equal((x, y), (node.Transform.Position.X, node.Transform.Position.Y));
    }

    private static Table PageWithCamera(string type, params (string Key, object? Value)[] settings)
    {
        // AddValues takes keys and values in turn, so the pairs are laid out flat.
        var camera = new Table().AddValues([.. settings.SelectMany(setting => new[] { setting.Key, setting.Value })]);
        var page = Page(
            [Node(5, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = camera }))],
            Action(1, "Camera", "Start>99.start Complete>99.end Stop>99.stop",
                ("object", 5), ("time", 1f), ("target_zoom", 0.5f), ("target_vector", new Vector3(3, 4, -20))));
        page["type"] = type;
        return page;
    }

    private static CameraComponent CameraOf(TinyBook book) => book.Get<Node>(5).cameraComponent!;
}
