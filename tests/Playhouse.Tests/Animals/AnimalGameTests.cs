using Director;
using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Animals;

/// <summary>What the tests of all animal games do alike.</summary>
public abstract class AnimalGameTests : IDisposable
{
    private protected RunningApp Running { get; } = new();

    private protected static bool IsCelebrating => FinalParticlesController.instance!.SceneObject.Active;

    private protected static List<DragObject> Offered => Scenes.FindAll<DragObject>().FindAll(thing => thing.IsOnOffer);

    public void Dispose()
    {
        Running.Dispose();
        GC.SuppressFinalize(this);
    }

    private protected static Place At(Vector2 world) => new(Camera.Main!.ToScreen(world));

    /// <summary>Straight into a game, by its template's key.</summary>
    private protected void Open(string game)
    {
        Running.Start(game);
        PlayUntil(() => !Running.IsCovered);
    }

    /// <summary>As a child comes in: by the island and the card.</summary>
    private protected void EnterFromMenu(string game) => Open(game);

    /// <summary>Waits for the celebration's buttons, and taps "Replay" or "Leave".</summary>
    private protected void Choose(string button)
    {
        PlayUntil(() => IsCelebrating);
        Running.Play(2.2f);
        Running.Tap(button);
    }

    private protected void LeaveForMenu()
    {
        Choose("Leave");
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
    }

    private protected void DragToGoal(DragObject thing, int finger = 0) =>
        Running.Drag(At(thing.Collider.WorldBounds.Center), At(thing.Goal), finger);

    private protected void PlayUntil(Func<bool> condition, float seconds = 15)
    {
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < seconds * 60, $"Waited {seconds} s in vain");
            Running.Host.Frame();
        }
    }
}
