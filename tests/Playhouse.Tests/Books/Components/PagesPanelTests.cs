/*
 * Checks how the strip of page thumbnails lays out its pages, opens one at a tap, and scrolls by
 * finger, wheel and fling. Open builds a book with the strip in the HUD scene, the numbered pages
 * and a main menu, and shows page 1. Tests then send pointers to places given by On, let time
 * pass, and read Offset, Shown or the current scene. Time must pass after a gesture, since
 * springing back, gliding and opening a page are checked only after some play.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Tests.Books;

/// <summary>A strip of pages, 4 x 3 units each and half a unit apart, in a mask that shows 30 units of it.</summary>
public sealed class PagesPanelTests : IDisposable
{
    private const int PanelId = 60;

    private readonly Driver _driver = new();
    private TinyBook _book = null!;

    public void Dispose() => _book.Dispose();

    private PagesPanelComponent Panel => _book.Get<Node>(PanelId).Get<PagesPanelComponent>()!;

    /// <summary>
    /// The scroller moves to the left as the strip advances, so the sign is turned to make the
    /// offset grow from 0.
    /// </summary>
    private float Offset => -Panel.scroller.LocalPosition.X;

    private string Shown => string.Join(' ', Panel.items.Where(item => item.SceneObject.Active)
        .Select(item => FormattableString.Invariant($"{item.sceneId}{(item.Active ? "!" : "")}@{item.Transform.LocalPosition.X}")));

    [Fact]
    public void Pages_lie_side_by_side_and_close_up_when_one_is_left_out()
    {
        Open(pages: 4);
        // Half a unit comes before the first page, so its center is at 0.5 + 2 = 2.5 and the next
        // ones follow at steps of 4.5. The HUD and the main menu are not among them.
        Assert.Equal("1!@2.5 2@7 3@11.5 4@16", Shown);

        _book.Get<Scene>(2).isEnabled = false;
        // The pages are gathered anew after the scene is switched off; page 3 then takes the place
        // at 7 that page 2 had.
        _book.Project.UpdatePages();
        _book.Show(_book.Get<Scene>(3));
        _driver.Frame();
        Assert.Equal("1@2.5 3!@7 4@11.5", Shown);
    }

    /// <summary>
    /// The finger starts on page 3. A slip of 17 pixels or a hold of 0.5 seconds is still a tap,
    /// while 24 pixels or 0.7 seconds leaves page 1 open.
    /// </summary>
    [Theory]
    [InlineData(0, 0.1f, 3)]
    [InlineData(17, 0.5f, 3)]
    [InlineData(24, 0.1f, 1)]
    [InlineData(0, 0.7f, 1)]
    public void Only_a_quick_tap_opens_a_page(float way, float seconds, int opened)
    {
        Open(pages: 4);
        var place = On(11.5f);
        _driver.Press(place);
        _driver.Move(place + (way, 0), seconds: seconds);
        _driver.Release();
        _driver.Play(0.5f);
        Assert.Equal(opened, _book.Player.CurrentScene!.id);
    }

    [Fact]
    public void It_goes_on_slower_than_the_finger_beyond_its_end_and_springs_back()
    {
        Open(pages: 10);
        _driver.Wheel(On(15), notches: -9);
        _driver.Play(2);
        // Ten pages take 10 * 4.5 + 0.5 = 45.5 units, and less the 30 in view this leaves 15.5 as
        // the farthest offset.
        Assert.Equal(15.5f, Offset, 2);

        _driver.Press(On(15));
        _driver.Move(On(13));
        // Read when the strip is already past its end, so that the next move shows the rate alone:
        // 3 units of finger give 1.5 units of strip.
        var beyond = Offset;
        _driver.Move(On(10));
        Assert.Equal(beyond + 1.5f, Offset, 2);
        _driver.Play(0.5f);
        _driver.Release();
        _driver.Play(2);
        Assert.Equal(15.5f, Offset, 2);
    }

    [Fact]
    public void A_fling_goes_on_after_the_finger_has_lifted_and_turns_no_page()
    {
        Open(pages: 10);
        _driver.Drag(On(25), On(15), seconds: 0.2f);
        var atRelease = Offset;
        _driver.Play(1.5f);
        Assert.InRange(Offset, atRelease + 1, 15.5f);
        // Every page has an action that reports "turned" at a swipe, so the empty string shows
        // that the fling stayed with the strip.
        Assert.Equal((1, ""), (_book.Player.CurrentScene!.id, _book.Heard));
    }

    [Theory]
    [InlineData("pointers")]
    [InlineData("panel")]
    public void It_moves_again_after_a_finger_that_lifts_while_something_is_off(string what)
    {
        Open(pages: 10);
        var panel = _book.Get<Node>(PanelId).SceneObject;
        _driver.Press(On(25));
        _driver.Move(On(20));
        (Pointers.Enabled, panel.Active) = (what != "pointers", what != "panel");
        _driver.Release();
        Pointers.Enabled = panel.Active = true;
        _driver.Play(2);
        var before = Offset;
        _driver.Drag(On(20), On(15));
        Assert.True(Offset > before + 1);
    }

    [Fact]
    public void The_open_page_comes_into_sight()
    {
        Open(pages: 10);
        _book.Show(_book.Get<Scene>(9));
        _driver.Play(2);
        // Page 9 ends at 9 * 4.5 = 40.5. The strip goes just far enough to show it with a quarter
        // unit to spare, which is an offset of 10.75.
        Assert.Equal(9 * 4.5f + 0.25f - 30, Offset, 2);
    }

    [Fact]
    public void What_its_mask_cuts_off_feels_no_finger()
    {
        Open(pages: 10);
        // Page 7 spans 27.5 to 31.5 and so lies under this tap, but the mask ends at 30.
        _driver.Tap(On(30.5f));
        _driver.Play(0.5f);
        Assert.Equal(1, _book.Player.CurrentScene!.id);
    }

    /// <param name="x">Units to the right of the strip's left end.</param>
    private Vector2 On(float x) =>
        _book.Get<Node>(50).cameraComponent!.renderCamera!.ToScreen(new Vector3(x - 15, 0, 0));

    private void Open(int pages)
    {
        var strip = new Table { ["size"] = new Vector2(4, 3), ["step"] = new Vector2(0.5f, 0), ["clipping"] = true };
        // The mask is 30 wide around 0, so the panel begins at its left edge, -15.
        var panel = TinyBook.Node(PanelId, ("position", new Vector3(-15, 0, 0)), ("components", new Table { ["pages_panel"] = strip }));
        var mask = TinyBook.Node(61, ("components", new Table { ["mask"] = new Table { ["size"] = new Vector2(30, 3) } }))
            .AddValue("nodes", new List<object?> { panel });
        _book = new TinyBook(
        [
            SceneOf(100, "hud", Camera(50), mask),
            .. Enumerable.Range(1, pages).Select(id => SceneOf(id, "scene2d", Camera(50 - id))),
            SceneOf(101, "mainmenu"),
        ]);
        // Without transitions a shown page is there at once, and no time has to be added for the
        // turning.
        foreach (var scene in _book.Project.scenes)
            scene.transition = Scene.Transition.None;
        _book.Show(_book.Get<Scene>(1));
        _driver.Play(0.1f);
    }

    private static Table SceneOf(int id, string type, params Table[] nodes)
    {
        // Ids of actions start at 200 to keep clear of those of scenes and nodes; ids of cameras
        // count down from 50 for the same reason.
        var stroke = TinyBook.Action(200 + id, "Swipe", "Left>99.turned Right>99.turned", ("autostart", true));
        var scene = TinyBook.Page([.. nodes], stroke).AddValues("id", id, "has_thumbnail", true);
        scene["type"] = type;
        return scene;
    }

    private static Table Camera(int id) =>
        TinyBook.Node(id, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() }));
}
