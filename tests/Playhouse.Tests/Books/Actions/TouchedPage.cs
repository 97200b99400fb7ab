using Director;
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

/// <summary>A page that fingers can reach, with places in units of the book.</summary>
internal sealed class TouchedPage : IDisposable
{
    private const int CameraId = 90;

    private readonly Driver _driver = new();

    /// <param name="nodes">The camera comes by itself.</param>
    /// <param name="actions">All begin with the page, but for movements, which others lead.</param>
    public TouchedPage(Table[] nodes, params Table[] actions)
    {
        foreach (var action in actions)
            action["autostart"] = action["type"] is not "Transform";
        Book = new TinyBook(Page(
            [
                Node(CameraId, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() })),
                .. nodes,
            ],
            actions));
        Book.Host.Frame();
    }

    /// <param name="made">A book from the bookmaker, whose first page plays.</param>
    public TouchedPage(Table made)
    {
        Book = new TinyBook([.. made.GetTables("scenes")]);
        Book.Host.Frame();
    }

    public TinyBook Book { get; }

    public string Heard => Book.Heard;

    private Camera Camera => Book.Player.CurrentScene!.sceneCamera!.renderCamera!;

    /// <summary>2 x 2 units.</summary>
    public static Table Thing(int id, float x = 0, float y = 0, float scale = 1) => Node(id,
        ("position", new Vector3(x, y, 0)), ("scale", new Vector3(scale, scale, 1)),
        ("components", new Table { ["mesh"] = new Table { ["width"] = 2f, ["height"] = 2f } }));

    /// <summary>A tap zone.</summary>
    public static Table Zone(int id, float width, float height) => Node(id,
        ("scale", new Vector3(width / 10, height / 10, 1)), ("components", new Table { ["tapzone"] = new Table() }));

    public static Table Line(int id, bool closed, params (float X, float Y)[] points) => Node(id, ("components", new Table
    {
        ["spline"] = new Table { ["points"] = Array.ConvertAll(points, point => (Vector3)point), ["smooth"] = 8, ["closed"] = closed },
    }));

    public Transform this[int id] => Book.Get<Node>(id).Transform;

    public Transform this[string name] => Scenes.Find(name)!.Transform;

    public Vector2 OnScreen(Vector2 place) => Camera.ToScreen(place);

    public void Press(Vector2 place, int finger = 0) => _driver.Press(OnScreen(place), finger);

    public void Move(Vector2 place, int finger = 0, float seconds = 0.2f) => _driver.Move(OnScreen(place), finger, seconds);

    public void Release(int finger = 0) => _driver.Release(finger);

    /// <summary>Lifts the finger while the app has switched pointers off, as when it opens a window over the book.</summary>
    public void ReleaseUnderWindow()
    {
        Pointers.Enabled = false;
        Release();
        Pointers.Enabled = true;
        Play(0.1f);
    }

    /// <summary>Presses, goes there and stays.</summary>
    public void Carry(Vector2 from, Vector2 to, int finger = 0)
    {
        Press(from, finger);
        Move(to, finger);
    }

    public void Tap(Vector2 place)
    {
        Press(place);
        Release();
    }

    public void Play(float seconds) => Book.Host.Play(seconds);

    /// <summary>In frames of a slow computer.</summary>
    public void PlaySlowly(float seconds)
    {
        for (; seconds > 0.05f; seconds -= 0.1f)
            Book.Host.Host.Frame(0.1f);
    }

    public void IsAt(int id, float x, float y, float within = 0.05f)
    {
        var place = this[id].Position;
        Assert.True(MathF.Abs(place.X - x) < within && MathF.Abs(place.Y - y) < within, $"{id} is at {place}, not at ({x}, {y})");
    }

    public void TurnAway() => Book.Player.CurrentScene!.StopPlaying();

    public void Dispose() => Book.Dispose();
}
