/*
 * Plays tiny books made of tables, with buttons of different types in them, and checks what
 * fingers do to these. A test builds its scenes with Hud or Page and Button, calls Open, which has
 * to come before any use of _book, and then taps or drags through _driver. Results are read from
 * the component that Get finds, or from the player. Ids are kept apart: pages have 1 to 4 and
 * their cameras 90 more, the Hud has 50 and its camera 90, so a button used along with pages is
 * 100.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Tests.Books;

public sealed class ButtonComponentTests : IDisposable
{
    /// <summary>
    /// Where a button without a position is seen, as the cameras look straight at the origin.
    /// </summary>
    private static readonly Vector2 _middle = new(Screen.Width / 2, Screen.Height / 2);

    private readonly Driver _driver = new();
    private TinyBook _book = null!;

    public void Dispose() => _book.Dispose();

    [Fact]
    public void It_looks_pressed_while_its_finger_is_on_it()
    {
        Open(Hud(Button(1, "")));
        var looks = "";
        _driver.Press(_middle);
        Note();
        // The finger is still down but off the button: the pressed look goes, and comes back along
        // with the finger.
        _driver.Move((100, 100));
        Note();
        _driver.Move(_middle);
        Note();
        _driver.Release();
        Note();
        Assert.Equal("pressed plain pressed plain ", looks);

        // The plain look is 4 wide and the pressed one 5, so the width of the mesh tells which of
        // them is shown.
        void Note() => looks += Get(1).meshRenderer!.Mesh!.Bounds.Size.X == 5 ? "pressed " : "plain ";
    }

    [Theory]
    [InlineData("music", "music", "")]
    [InlineData("music effects", "", "music effects")]
    [InlineData("music effects", "effects", "")]
    public void A_switch_shows_whether_any_of_its_sounds_is_off_and_changes_them_together(string tags, string off, string offAfterTap)
    {
        Open(Hud(Button(1, "SETTINGS", ("tags", tags.Split(' ').ToList<object?>()))));
        var sounds = _book.Player.audioManager;
        sounds.Set(off, false);
        // The switch counts as active when at least one of its sounds is off.
        Assert.Equal(off != "", Get(1).Active);
        // A tap turns all its sounds on if any was off, and otherwise all off. With only the
        // effects off, both are on afterwards.
        _driver.Tap(_middle);
        Assert.Equal(off == "", Get(1).Active);
        Assert.Equal(offAfterTap, string.Join(' ', sounds.state.Where(tag => !tag.Value).Select(tag => tag.Key)));
    }

    /// <summary>
    /// With a target of -1 the type alone decides: CONTENTS and READ_TO_ME lead from page 1 to 2,
    /// and from page 4 back to 1. Page 3 has the filter READ_MYSELF and is passed over by the
    /// others, so CONTENTS with the target 3 arrives at 4.
    /// </summary>
    [Theory]
    [InlineData("NEXT", -1, 1, 2)]
    [InlineData("PREV", -1, 2, 1)]
    [InlineData("CONTENTS", -1, 1, 2)]
    [InlineData("CONTENTS", -1, 4, 1)]
    [InlineData("CONTENTS", 2, 4, 2)]
    [InlineData("CONTENTS", 3, 1, 4)]
    [InlineData("READ_TO_ME", -1, 1, 2)]
    [InlineData("READ_TO_ME", -1, 4, 1)]
    [InlineData("READ_MYSELF", -1, 2, 1)]
    public void It_leads_from_page_to_page(string type, int target, int from, int to)
    {
        Open(Hud(Button(100, type, ("target_scene", target))), Page(1), Page(2), Page(3, "READ_MYSELF"), Page(4));
        _book.Show(_book.Get<Scene>(from));
        _driver.Tap(_middle);
        _driver.Play(1);
        Assert.Equal(to, _book.Player.CurrentScene!.id);
        Assert.Equal(type == "READ_MYSELF", _book.Player.readMyself);
    }

    [Fact]
    public void Whoever_has_rated_the_book_goes_on_after_the_page_that_asks()
    {
        Open(Page(1, "RATE_BEFORE", Button(100, "RATE")), Page(2), Page(3, "RATE_AFTER"));
        Action? answer = null;
        var host = _book.Player.playerStoreBinding;
        // The answer is held back, so that the time of waiting can be looked at: touches are off
        // until it comes.
        host.onRate = done => answer = done;
        _driver.Tap(_middle);
        Assert.False(PhysicsRaycaster2D.touchesEnabled);

        // By the time of the answer the book counts as rated. The way then leads past page 2,
        // which has no filter, to the one with RATE_AFTER.
        host.isRated = () => true;
        answer!();
        _driver.Play(1);
        Assert.True(PhysicsRaycaster2D.touchesEnabled);
        Assert.Equal(3, _book.Player.CurrentScene!.id);
    }

    [Fact]
    public void Touches_come_back_with_the_focus_when_the_host_never_answers()
    {
        Open(Hud(Button(1, "SOCIAL")));
        // Takes the request and never calls back, so only the focus is left to bring back the
        // touches.
        _book.Player.playerStoreBinding.onOpenSocialPage = (_, _) => { };
        _driver.Tap(_middle);
        Assert.False(PhysicsRaycaster2D.touchesEnabled);
        Host.Current.Focus(true);
        Assert.True(PhysicsRaycaster2D.touchesEnabled);
    }

    /// <summary>
    /// Let go before the middle of its way, a panel returns; beyond it, the panel goes on to the
    /// end. The middle lies between 150 and 250 pixels, and a drag of 900 doesn't lead past the
    /// end. A tap elsewhere closes an open panel, while a minute of rest leaves it open.
    /// </summary>
    [Theory]
    [InlineData("tap", 10)]
    [InlineData("tap, tap", 0)]
    [InlineData("tap, aside", 0)]
    [InlineData("tap, rest", 10)]
    [InlineData("drag 150", 0)]
    [InlineData("drag 250", 10)]
    [InlineData("drag 900", 10)]
    public void A_panel_slides_to_the_nearer_end(string way, float x)
    {
        Open(Hud(Button(1, "PANEL", ("movement", new Vector2(10, 0)), ("linked_panels", new[] { 2 })), Linked(2)));
        foreach (var step in way.Split(", "))
        {
            // Worked out anew for each step, as the panel may have moved on the screen since the
            // last one.
            var handle = _book.Get<Node>(90).cameraComponent!.renderCamera!.ToScreen(Get(1).Transform.Position);
            if (step == "tap")
                _driver.Tap(handle);
            else if (step == "aside")
                _driver.Tap((100, 100));
            else if (step == "rest")
                _driver.Play(60);
            else
                _driver.Drag(handle, handle + new Vector2(int.Parse(step[5..]), 0));
            _driver.Play(0.6f);
        }
        Assert.Equal(x, Get(1).Transform.LocalPosition.X, 3);
        // Panel 2 starts at 5 and has half as far to go, so its start is taken off before the two
        // are compared.
        Assert.Equal(x / 2, Get(2).Transform.LocalPosition.X - 5, 3);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 10)]
    public void A_panel_that_is_alone_closes_others_as_it_opens(bool alone, float x)
    {
        var other = Button(2, "PANEL", ("movement", new Vector2(10, 0)), ("alone", alone));
        // Moved up by 8, since two buttons that are 4 high would cover each other at the same
        // place.
        other["position"] = new Vector3(0, 8);
        Open(Hud(Button(1, "PANEL", ("movement", new Vector2(10, 0)), ("alone", alone)), other));
        foreach (var id in (int[])[1, 2])
        {
            _driver.Tap(_book.Get<Node>(90).cameraComponent!.renderCamera!.ToScreen(Get(id).Transform.Position));
            _driver.Play(0.6f);
        }
        // Panel 2 was opened last and is open in both cases; whether panel 1 still is depends on
        // being alone.
        Assert.Equal((x, 10), (Get(1).Transform.LocalPosition.X, Get(2).Transform.LocalPosition.X));
    }

    [Fact]
    public void A_fading_panel_brings_out_what_lies_below_it()
    {
        var hidden = TinyBook.Node(2, ("position", new Vector3(3, 0)),
            ("components", new Table { ["mesh"] = new Table { ["width"] = 1f } }));
        Open(Hud(Button(1, "TOGGLE_PANEL", ("fade_type", 1)).AddValue("nodes", new List<object?> { hidden })));
        var node = _book.Get<Node>(2);
        // While the panel is closed, the node is unseen and drawn in to 0. Opening takes it to the
        // 3 of its own record.
        Assert.Equal((0, 0), (node.Opacity, node.Transform.LocalPosition.X));
        _driver.Tap(_middle);
        _driver.Play(0.3f);
        Assert.Equal((1, 3), (node.Opacity, node.Transform.LocalPosition.X));
    }

    /// <summary>
    /// The numbers fit a screen that reaches 26 and 14.625 from its middle. At (20, 10) the button
    /// is 6 and 4.625 away from the edges. Upright, the same distances give 14.625 - 6 = 8.625 and
    /// 26 - 4.625 = 21.375. Without an anchor it stays where it was.
    /// </summary>
    [Theory]
    [InlineData(true, 8.625f, 21.375f)]
    [InlineData(false, 20, 10)]
    public void It_keeps_to_its_corner_when_the_book_is_turned(bool anchored, float x, float y)
    {
        var button = Button(1, "", ("anchored", anchored));
        button["position"] = new Vector3(20, 10, 0);
        Open(Hud(button));
        _book.Player.screenOrientationManager.Orientation = ScreenOrientationManager.ScreenOrientation.Portrait;
        _driver.Play(0.3f);
        Assert.Equal((x, y), (Get(1).Transform.Position.X, Get(1).Transform.Position.Y));
    }

    private static Table Hud(params Table[] nodes)
    {
        var scene = TinyBook.Page(nodes: [Camera(90), .. nodes]);
        scene["type"] = "hud";
        scene["id"] = 50;
        return scene;
    }

    private static Table Page(int id, string filter = "", params Table[] nodes)
    {
        var scene = TinyBook.Page(nodes: [Camera(90 + id), .. nodes]);
        scene["id"] = id;
        scene["filter"] = filter;
        return scene;
    }

    private static Table Camera(int id) =>
        TinyBook.Node(id, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() }));

    /// <summary>
    /// The settings go into the record of the button itself. What belongs to the node, such as its
    /// position, has to be set on the returned table.
    /// </summary>
    private static Table Button(int id, string type, params (string, object?)[] settings)
    {
        var button = new Table { ["ui_type"] = type, ["normal"] = Look(4), ["active"] = Look(5) };
        foreach (var (key, value) in settings)
            button[key] = value;
        return TinyBook.Node(id, ("components", new Table { ["button"] = button }));
    }

    /// <summary>Follows the panel 1 by half of its way, and leads it too.</summary>
    private static Table Linked(int id)
    {
        var panel = Button(id, "PANEL", ("movement", new Vector2(5, 0)), ("linked_panels", new[] { 1 }));
        panel["position"] = new Vector3(5, 8);
        return panel;
    }

    /// <summary>
    /// A rectangle around the origin, 4 high and as wide as given, made of two triangles.
    /// </summary>
    private static Table Look(float size) => new()
    {
        ["materials"] = new List<object?> { new Table { ["key"] = "button" } },
        ["vertices"] = new[] { new Vector3(-size / 2, -2), new Vector3(-size / 2, 2), new Vector3(size / 2, 2), new Vector3(size / 2, -2) },
        ["indices"] = new List<object?> { new[] { 0, 1, 2, 2, 3, 0 } },
    };

    private void Open(params Table[] scenes)
    {
        _book = new TinyBook(scenes);
        _book.Player.audioMixer = MixGroup.Master.Add("Book");
        foreach (var scene in _book.Project.scenes)
            scene.transition = Scene.Transition.None;
        // The camera of a scene that is alone is switched on by hand; with several scenes this is
        // left to the player.
        if (scenes.Length == 1)
            _book.Player.CurrentScene!.sceneCamera!.renderCamera!.Enabled = true;
        _book.Host.Frame();
    }

    private ButtonComponent Get(int node) => _book.Get<Node>(node).buttonComponent!;
}
