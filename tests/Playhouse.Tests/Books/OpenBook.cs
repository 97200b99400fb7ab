using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>A book that a player opens from its folder. It begins with an empty menu, unless it lies on a table.</summary>
internal sealed class OpenBook : IDisposable
{
    /// <summary>A relation to this id ends up in <see cref="Heard"/>, by the name of its entry.</summary>
    private const int ListenerId = 99;

    private readonly TinyBook.Listener _listener = new();

    public OpenBook()
    {
        Player = Host.Root.AddPlayer();
        // The drawings and sounds of the app are missing.
        Host.Entries.Clear();
    }

    public TestHost Host { get; } = new();

    public PlayedBookFolder Folder { get; } = new();

    public Player Player { get; }

    public AssetsManager Assets => Player.assetsManager;

    /// <summary>What was called since the last look, in its order.</summary>
    public string Heard
    {
        get
        {
            var heard = string.Join(' ', _listener.Heard);
            _listener.Heard.Clear();
            return heard;
        }
    }

    /// <summary>Opens the folder.</summary>
    public void Open(params Table[] pages) => OpenAt(Folder.Path, pages);

    public void OpenAt(string address, params Table[] pages)
    {
        Table[] menu = [new Table { ["type"] = "mainmenu" }];
        Folder.Write([.. Folder.Project.Get("type", "") == "3d" ? [] : menu, .. pages]);
        var isOpen = false;
        Player.Load("tiny", address, () => isOpen = true, error => Assert.Fail($"{error}"));
        SmallServer.PlayUntil(Host, () => isOpen);
        Player.project.references[ListenerId] = _listener;
    }

    public void Turn(int to)
    {
        Player.SwitchToPage(to);
        SmallServer.PlayUntil(Host, () => !Player.loading);
        Assert.Equal(to, Player.GetCurrentPageIndex());
    }

    public void Listen(string text) => _listener.Heard.Add(text);

    public void Close()
    {
        Player.Unload();
        Host.Play(0.1f);
        Assert.False(Player.Loaded);
    }

    public void Dispose()
    {
        Host.Dispose();
        Folder.Dispose();
    }
}
