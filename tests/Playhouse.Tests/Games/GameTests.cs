using System.Runtime.CompilerServices;
using Director;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Games;

/// <summary>The base of every game's tests: the app without a window, and the ways into a game and out of it.</summary>
public abstract class GameTests : IDisposable
{
    private protected RunningApp Running { get; } = new();

    public void Dispose()
    {
        Running.Dispose();
        GC.SuppressFinalize(this);
    }

    private protected static Place At(Vector2 world) => new(Camera.Main!.ToScreen(world));

    /// <summary>Starts the app anew, straight in a scene or a template, by its key.</summary>
    private protected void Open(string opening)
    {
        Running.Start(opening);
        PlayUntil(() => !Running.IsCovered);
    }

    /// <summary>As a child comes in: by the wheel, where the app starts anew unless it is there already.</summary>
    private protected void Enter(GamesType island)
    {
        if (!Running.IsStarted || Scenes.Active.Name != GlobalSceneManager.Menu)
            Running.Start();
        Running.Enter(island);
    }

    private protected void GoHome() => Running.GoHome();

    private protected void PlayUntil(Func<bool> condition, float seconds = 15,
        [CallerArgumentExpression(nameof(condition))] string awaited = "") => Running.PlayUntil(condition, seconds, awaited);

    /// <summary>Nothing since the start was missing or went wrong.</summary>
    private protected void AssertNothingFailed() => Assert.DoesNotContain(Running.Host.Entries, entry => entry.Level >= LogLevel.Warning);
}
