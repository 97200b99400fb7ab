using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>A page that opens a game over itself. Its end is <see cref="OpenBook.Heard"/> as "won" or "given-up".</summary>
internal sealed class GameOverPage : IDisposable
{
    private const int Opener = 20;
    private const int GameId = 3;
    private const int NextFrom = 51;
    private const int NextTo = 52;

    /// <param name="game">The record of its scene, with the kind under "popup".</param>
    public GameOverPage(Table game, params (string Name, float Seconds)[] sounds) : this(game, folder =>
    {
        foreach (var (name, seconds) in sounds)
            folder.Add($"{name}.opus", PlayedBookFolder.Sound(seconds));
    })
    {
    }

    /// <inheritdoc cref="GameOverPage(Table, (string, float)[])"/>
    /// <param name="fill">Adds the files of the game.</param>
    public GameOverPage(Table game, Action<PlayedBookFolder> fill)
    {
        fill(Book.Folder);
        game["type"] = "popup";
        game["nodes"] = new List<object?>
        {
            TinyBook.Node(50, ("components", new Table { ["camera"] = new Table() })), TinyBook.Node(NextFrom), TinyBook.Node(NextTo),
        };
        game["next_step"] = new[] { NextFrom, NextTo };
        Book.Open(TinyBook.Page([], TinyBook.Action(Opener, "Popup", "Complete>99.won Stop>99.given-up", ("scene", GameId))), game);
        Book.Turn(to: 0);
        Show();
    }

    public OpenBook Book { get; } = new();

    public Driver Driver { get; } = new();

    public Player Player => Book.Player;

    public bool IsOpen => Player is not { CurrentPopup: null, loading: false };

    /// <summary>Where the marks of the next step are seen; null while they are hidden.</summary>
    public (Vector2 From, Vector2 To)? NextStep
    {
        get
        {
            var (from, to) = (Player.project.Find<Node>(NextFrom)!, Player.project.Find<Node>(NextTo)!);
            Assert.Equal(from.Visible, to.Visible);
            return from.Visible ? (OnScreen(from.Transform.Position), OnScreen(to.Transform.Position)) : null;
        }
    }

    public void Show()
    {
        Player.project.Find<BaseAction>(Opener)!.InvokeMethod("Start");
        SmallServer.PlayUntil(Book.Host, () => Player is { CurrentPopup: not null, loading: false });
    }

    /// <summary>Where something of its board is seen.</summary>
    public Vector2 PlaceOf(Component thing) => OnScreen(thing.SceneObject.Rect.WorldBounds.Center);

    public void Tap(Component thing) => Driver.Tap(PlaceOf(thing));

    public void GiveUp()
    {
        Driver.Back();
        SmallServer.PlayUntil(Book.Host, () => !IsOpen);
    }

    public void Dispose() => Book.Dispose();

    private Vector2 OnScreen(Vector3 place) => Player.CurrentPopup!.sceneCamera!.renderCamera!.ToScreen(place);
}
