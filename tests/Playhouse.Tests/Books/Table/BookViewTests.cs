/*
 * Checks where the camera of an open book stands and which way it looks while frames are played. A
 * test lays out its pages with Begin, which also plays 1.2 seconds, then sets the view, moves a
 * finger or starts a page's action, and plays on until the camera should have arrived. IsAt
 * compares the camera's place and direction with expected ones, and cameraRotaion tells how far a
 * finger has turned the view. xUnit makes a new instance for each test, so no test sees another's
 * table.
 */
using Playhouse.Books.FlipBook;
using static Playhouse.Tests.Books.BookOnTable;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class BookViewTests : IDisposable
{
    private readonly BookOnTable _table = new();

    private CameraControl Control => _table.Book.cameraControl;

    private Transform View => _table.Camera.Transform;

    public void Dispose() => _table.Dispose();

    [Fact]
    public void On_its_way_between_the_views_the_picture_never_turns_over()
    {
        _table.Begin("read_page scene3d");
        IsAt((0, 71.7f, -2.9f), lookingAt: (0, 1.7f, -2.9f));
        foreach (var view in (CameraView[])[CameraView.Front, CameraView.Top])
        {
            Control.cameraView = view;
            for (var i = 0; i < 70; i++)
            {
                _table.Driver.Frame();
                // Right stays along X, so the picture does not roll. Up.Z is 1 from the top and
                // about 0.34 from the front (24.2 down in a way of 71), so 0.3 lies just under the
                // lowest value of a straight flight.
                Assert.InRange(View.Right.X, 0.9999f, 1);
                Assert.True(View.Up.Z > 0.3f);
            }
            if (view == CameraView.Front)
                IsAt((0, 35.4f, -69.2f), lookingAt: (0, 11.2f, -2.4f));
        }
        IsAt((0, 71.7f, -2.9f), lookingAt: (0, 1.7f, -2.9f));
    }

    [Fact]
    public void From_the_front_a_finger_turns_the_view_unless_it_carries_something()
    {
        _table.Begin("scene3d");
        _table.Driver.Carry((900, 500), (950, 500));
        // Moving by 50 leaves the view at 0. The next 250 turn it by 5 to 20, and it swings back
        // after the release.
        Assert.Equal(0, Control.cameraRotaion.Y, 3);
        _table.Driver.Move((1200, 500));
        Assert.InRange(Control.cameraRotaion.Y, 5, 20);
        _table.Driver.Release();
        _table.Driver.Play(3);
        Assert.Equal(0, Control.cameraRotaion.Y, 1);

        // The test itself is the key to the freeze, so UnFreeze has to get the same object.
        Control.Freeze(this);
        _table.Driver.Drag((900, 500), (1200, 500));
        Assert.Equal(0, Control.cameraRotaion.Y, 1);
        Control.UnFreeze(this);
    }

    [Fact]
    public void The_view_stands_still_when_a_finger_has_lost_what_it_carried()
    {
        var (thing, area) = (TouchedPage.Thing(5, scale: 5), TouchedPage.Zone(7, 20, 20));
        thing["position"] = area["position"] = new Vector3(0, 10, 0);
        var page = Spread("scene3d", thing, area);
        page["actions"] = new List<object?>
        {
            Action(1, "Drag", "Abort>99.lost", ("autostart", true), ("objects", new List<object?> { 5 }),
                ("area_object_id", 7), ("target_vector", new Vector3(90, 0, 0))),
        };
        _table.Begin(0, page);
        // The finger starts where the thing shows on the screen, so it takes the thing and not the
        // view. It is not released, so "lost" is heard while it is still down.
        var from = _table.Camera.ToScreen(_table.Player.project.Find<Playhouse.Books.Node>(5)!.Transform.Position);
        _table.Driver.Carry(from, from + new Vector2(500, 0));
        _table.Driver.Play(0.3f);
        Assert.Equal(("lost", 0), (_table.Open.Heard, Control.cameraRotaion.Y));
    }

    [Theory]
    [InlineData("read_page")]
    [InlineData("contents")]
    [InlineData("scene3d")]
    public void What_flies_over_a_page_is_seen_from_above_too(string type)
    {
        _table.Begin(0, Spread(type, Node(5, ("components", new Table { ["particles"] = new Table { ["count"] = 3 } }))));
        Assert.True(_table.Player.project.Find<Playhouse.Books.Node>(5)!.particlesComponent!.particleSystem!.FacesCamera);
    }

    [Fact]
    public void Where_a_page_leads_the_camera_it_stays_until_the_next_one()
    {
        _table.Begin(0, LeadingPage(seconds: 1), Spread("scene3d"));
        // The page's camera node makes no render camera of its own, so the action has to move the
        // table's camera, which IsAt reads.
        Assert.Null(_table.Player.CurrentScene!.sceneCamera!.renderCamera);

        _table.Player.project.Find<Playhouse.Books.BaseAction>(1)!.Start();
        _table.Driver.Play(2);
        Assert.Equal("there", _table.Open.Heard);
        // The point to look at lies one unit ahead of the place. The record's -10 about X comes
        // out as 10 in the scene.
        IsAt((10, 20, -40), lookingAt: new Vector3(10, 20, -40) + Quaternion.FromAngles((10, 0, 0)) * Vector3.Forward);

        _table.Open.Turn(1);
        _table.Driver.Play(1.2f);
        IsAt((0, 35.4f, -69.2f), lookingAt: (0, 11.2f, -2.4f));
    }

    [Fact]
    public void A_page_leads_the_camera_that_is_still_on_its_way_to_it()
    {
        // The action starts by itself and takes only 0.1 seconds. The camera still has to end at
        // the action's target and not at the usual front view.
        var page = LeadingPage(seconds: 0.1f, begins: true);
        _table.Begin(0, Spread(), page);
        _table.Open.Turn(1);
        _table.Driver.Play(2.5f);
        IsAt((10, 20, -40), lookingAt: new Vector3(10, 20, -40) + Quaternion.FromAngles((10, 0, 0)) * Vector3.Forward);
    }

    private static Table LeadingPage(float seconds, bool begins = false)
    {
        // The node begins about where the front view stands: 24.2 down over 66.8 ahead is a slope
        // of 19.9 degrees, here -20.
        var camera = Node(80, ("position", new Vector3(0, 35.4f, -69.2f)), ("rotation", new Vector3(-20, 0, 0)),
            ("components", new Table { ["camera"] = new Table { ["projection"] = "perspective" } }));
        var page = Spread("scene3d", camera);
        page["actions"] = new List<object?>
        {
            Action(1, "Camera", "Complete>99.there", ("object", 80), ("time", seconds), ("autostart", begins),
                ("target_vector", new Vector3(10, 20, -40)), ("target_rotation", new Vector3(-10, 0, 0))),
        };
        return page;
    }

    /// <summary>About: the middle of the book moves a little as pages turn, and the camera with it.</summary>
    private void IsAt(Vector3 place, Vector3 lookingAt)
    {
        var way = (lookingAt - place).Normalized;
        Assert.True(Vector3.Distance(View.Position, place) < 0.2f, $"The camera is at {View.Position}, not at {place}");
        // Both directions have length 1, so 0.001 allows about 0.06 degrees.
        Assert.True(Vector3.Distance(View.Forward, way) < 0.001f, $"It looks {View.Forward}, not {way}");
    }
}
