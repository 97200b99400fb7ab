using Director;
using Playhouse.Books;
using Playhouse.Books.FlipBook;
using Playhouse.Core;
using Stage;

namespace Playhouse.Tests.Books;

/// <summary>
/// An open book on a table, under fingers. Places count from the middle of its spine, in units: a page is 33 wide and 49.5 high.
/// </summary>
internal sealed class BookOnTable : IDisposable
{
    /// <summary>About how high the paper lies over the table.</summary>
    private const float Height = 3;

    public BookOnTable() => Open.Folder.Project["type"] = "3d";

    public OpenBook Open { get; } = new();

    public Driver Driver { get; } = new();

    public Player Player => Open.Player;

    public Book Book => Player.flipBook!;

    public Camera Camera => Book.cameraControl.rayCamera;

    public int Page => Player.GetCurrentPageIndex();

    public static Table Spread(string type = "read_page", params Table[] nodes) =>
        new() { ["type"] = type, ["nodes"] = nodes.ToList<object?>() };

    /// <param name="types">Such as "read_page scene3d".</param>
    /// <param name="at">The page where it lies open.</param>
    public void Begin(string types, int at = 0) => Begin(at, [.. types.Split(' ').Select(static type => Spread(type))]);

    public void Begin(int at, params Table[] scenes)
    {
        for (var i = 0; i < scenes.Length; i++)
        {
            Open.Folder.Add($"page-{i}.png", PlayedBookFolder.Picture());
            scenes[i]["left_page"] = $"page-{i}";
        }
        Open.Open(scenes);
        if (at > 0)
            Open.Turn(at);
        Driver.Play(1.2f);
    }

    public Vector2 At(float x, float z = 0) => Camera.ToScreen(Book.cover.Transform.Position + new Vector3(x, Height, z));

    public void Carry(float from, float to, float seconds = 0.3f) => Driver.Carry(At(from), At(to), seconds: seconds);

    public void Drag(float from, float to)
    {
        Carry(from, to);
        Driver.Release();
        Rest();
    }

    /// <summary>Until nothing turns any more, and the sound is back.</summary>
    public void Rest()
    {
        SmallServer.PlayUntil(Open.Host, () => !Player.IsChanging);
        Driver.Play(0.6f);
    }

    public void Dispose() => Open.Dispose();
}
