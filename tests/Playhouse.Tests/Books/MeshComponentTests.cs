using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class MeshComponentTests : IDisposable
{
    private readonly List<string> _heard = [];
    private readonly Driver _driver = new();
    private TinyBook? _book;

    public void Dispose() => _book?.Dispose();

    [Fact]
    public void A_finger_reaches_what_is_drawn_in_front_as_long_as_somebody_listens()
    {
        Open(Square(1), Square(2, ("position", new Vector3(1, 0, 0))), Square(3, ("render_order", -1)));
        Listen(1);
        Listen(3);
        _driver.Tap((960, 540));
        Listen(2);
        _driver.Tap((960, 540));
        Assert.Equal("1 2", string.Join(' ', _heard));
    }

    private void Open(params Table[] nodes)
    {
        var camera = TinyBook.Node(90, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() }));
        _book = new TinyBook(TinyBook.Page(nodes: [camera, .. nodes]));
        _book.Player.assetsManager = _book.Player.SceneObject.Add(new AssetsManager { player = _book.Player });
        _book.Host.Frame();
        Assert.Empty(_book.Host.Errors);
    }

    private void Listen(int node) => _book!.Get<Node>(node).meshComponent!.AddEvent(PointerEventType.Click, _ => _heard.Add($"{node}"));

    private static Table Square(int id, params (string, object?)[] settings) =>
        TinyBook.Node(id, [("components", new Table { ["mesh"] = new Table { ["width"] = 4f, ["height"] = 4f } }), .. settings]);
}
