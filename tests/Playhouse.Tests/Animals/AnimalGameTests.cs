using Director;
using Playhouse.Gameplay;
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

    /// <summary>As a child comes in: by the island and the card, and once more if it was another game's turn.</summary>
    private protected void EnterFromMenu(string game)
    {
        var (menu, card) = PictureMenu.All
            .SelectMany(menu => menu.Cards, (menu, card) => (menu, card))
            .Single(way => way.card.Pile.Any(picture => picture.Game.Key == game));
        foreach (var _ in card.Pile)
        {
            OpenPictureMenu(menu);
            Running.Tap(card.Name);
            PlayUntil(() => Scenes.Active.Name != menu.Scene && !Running.IsCovered);
            if (GlobalSceneManager.Instance.LoadableAsset!.Key == game)
                return;
            if (Scenes.Active.Name != GlobalSceneManager.Menu)
                GoHome();
        }
        Assert.Fail($"The card \"{card.Name}\" never opened \"{game}\"");
    }

    /// <summary>From the wheel, where the app starts anew unless it is there already, until the cards stand.</summary>
    private protected void OpenPictureMenu(PictureMenu menu)
    {
        if (!Running.IsStarted || Scenes.Active.Name != GlobalSceneManager.Menu)
            Running.Start();
        Running.Play(2.2f);
        Running.TurnWheelTo(menu.Island);
        Running.Tap($"{menu.Island}");
        PlayUntil(() => Scenes.Active.Name == menu.Scene && !Running.IsCovered);
        Running.Play(1);
    }

    private protected void GoHome()
    {
        Running.Tap("Home");
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
    }

    /// <summary>Waits for the celebration's buttons, and taps "Replay" or "Leave".</summary>
    private protected void Choose(string button)
    {
        PlayUntil(() => IsCelebrating);
        Running.Play(2.2f);
        Running.Tap(button);
    }

    /// <summary>From the celebration. Nothing on the whole way was missing or failed.</summary>
    private protected void LeaveForMenu()
    {
        Choose("Leave");
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
        Assert.DoesNotContain(Running.Host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    private protected void DragToGoal(DragObject thing, int finger = 0) =>
        Running.Drag(At(thing.Collider.WorldBounds.Center), At(thing.Goal), finger);

    /// <summary>Several small children at once, who can't leave the game meanwhile.</summary>
    private protected void Storm(int inputs, int seed = 1)
    {
        var home = Scenes.Find("Home")!;
        home.Active = false;
        var storm = new Storm(PlayedInput.Send, seed);
        for (var i = 0; i < inputs && !IsCelebrating; i++, Running.Host.Frame())
            storm.Next();
        storm.LiftAll();
        Running.Play(1);
        home.Active = true;
    }

    private protected void PlayUntil(Func<bool> condition, float seconds = 15)
    {
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < seconds * 60, $"Waited {seconds} s in vain");
            Running.Host.Frame();
        }
    }
}
