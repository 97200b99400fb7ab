using Playhouse.Books;
using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// The board in the penguin's igloo, and the tray with new stickers. Places are those of the page: a unit is 100 pixels, and (0, 0) its
/// middle.
/// </summary>
internal static class StickerWall
{
    private const string Key = "StickerWall";
    private const int Stickers = 20;

    /// <summary>How many units of a book's world make one of ours.</summary>
    private const float PageScale = 29 / 10.8f;

    private const float StickerScale = 0.77f;

    /// <summary>New stickers are larger than those on the board.</summary>
    private const float NewScale = 1.15f;

    private static readonly Vector2 _board = (0.25f, 2.34f);

    /// <summary>Where the middle of a sticker may lie, so that all of it is within the frame, even while it is held and larger.</summary>
    private static readonly Vector2 _room = (6.1f, 2.7f);

    private static readonly Vector2 _cell = (1.62f, 1.55f);
    private static readonly Vector2 _tray = (0, -4.05f);

    public static IReadOnlyList<GameTemplate> Templates =>
    [
        new(Key, Make) { ArtFolders = ["stickers", "shared/hand"] },
        .. Enumerable.Range(1, Stickers).Select(static number => new GameTemplate(NameOf($"{number}"), () => MakeSticker(number))),
    ];

    /// <summary>Null when there is no such sticker.</summary>
    public static Template? Find(string number) => Stage.Templates.Find(NameOf(number));

    /// <summary>Makes the place of the board, which stays empty for other books.</summary>
    public static SceneObject MakePlace() => new("Stickers", new CameraDisablerInPlayerByRuzzikGame(), new TemplateSpawner { _key = Key });

    private static string NameOf(string number) => $"Sticker_{number}";

    private static SceneObject Make()
    {
        var all = new SceneObject("All");
        var wall = all.Add("Wall", new SortingGroup { SortingLayer = "Popup" });
        wall.Transform.Scale = (PageScale, PageScale, 1);
        var board = wall.Add("Board", at: _board, Picture("sticker-board"), new BoxCollider { Size = _room, TakesPointers = false });
        var tray = wall.Add("Tray", at: _tray, Picture("sticker-tray"), new PageTouchBlocker());
        tray.Add(Touchable(tray.Get<SpriteRenderer>()!.Size));
        var row = tray.Add("New stickers");
        row.Transform.Scale = (NewScale, NewScale, 1);
        var places = board.Add(new StickersDropArea { _places = [.. Cells()] });
        var offer = tray.Add(new NewStickersContainer
        {
            _stikcerSourcesCount = Stickers,
            _stickersPading = 2.2f,
            _row = row,
            _board = places,
        });
        wall.Add(new StickersController { stickersDropArea = places, newStickersContainer = offer });
        all.Add(new StickerHints { _hand = all.AddHand(), _offer = offer, _board = places });
        return all;
    }

    /// <summary>The places of fifteen stickers, in three rows.</summary>
    private static IEnumerable<Vector2> Cells() =>
        from y in Enumerable.Range(-1, 3)
        from x in Enumerable.Range(-2, 5)
        select new Vector2(x * _cell.X, y * _cell.Y);

    private static SceneObject MakeSticker(int number)
    {
        var picture = Picture($"sticker-{number}");
        var sticker = new SceneObject("Sticker", picture, Touchable(picture.Size), new StickerObject());
        sticker.Transform.Scale = (StickerScale, StickerScale, 1);
        return sticker;
    }

    private static SpriteRenderer Picture(string name) => new() { Sprite = Content.Art($"stickers/{name}") };

    /// <summary>Makes a collider for a picture. It has a mesh, since pages of books look for meshes under a finger.</summary>
    private static MeshCollider Touchable(Vector2 size) => new() { Mesh = BookMesh.Rectangle(Vector2.Zero, size), TakesPointers = false };
}
