using Director;
using Playhouse;
using Playhouse.Books;
using Playhouse.Core;
using Playhouse.Shell;
using Stage;

namespace Bench.Fixtures;

/// <summary>A scene with nothing but one of the shipped picture books.</summary>
internal sealed class OpenedBook : SceneDefinition
{
    public const string Key = "OpenedBook";

    protected internal override string Pack => "shared";

    protected internal override IReadOnlyList<string> ArtFolders => PlayerObjects.ArtFolders;

    /// <summary>A game that begins with this scene.</summary>
    /// <param name="window">Null draws nothing.</param>
    public static Host Begin(SdlWindow? window = null)
    {
        var host = new Host(new HostOptions { Seed = 1, WaitForContent = true, Window = window, DrawsOnlyShots = true });
        host.Log.ToConsole = false;
        NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        Scenes.Register<OpenedBook>(Key);
        App.Begin(new EntryPoint(Key));
        return host;
    }

    /// <summary>Waits for the scene, and for the first page.</summary>
    public static Player Open(Driver reader, int book = 1)
    {
        reader.PlayUntil(() => reader.IsIn(Key));
        var player = Player.instance!;
        player.locale = "en";
        player.Load($"{book}", Path.Combine(Folders.Shipped, "files", $"{book}-en"), null,
            error => throw new InvalidOperationException($"The book doesn't open: {error}"));
        reader.PlayUntil(() => player is { Loaded: true, loading: false });
        reader.TurnTo(0);
        return player;
    }

    protected internal override void Build(SceneObject root) => root.AddPlayer();
}
