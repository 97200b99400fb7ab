using Playhouse.Books;
using Playhouse.Services;
using Playhouse.Shell;
using Stage;

namespace Director;

// The ways through the app, by pointer alone.
public partial class Driver
{
    /// <summary>Pixels of a pull that turns the wheel by one island.</summary>
    private const float IslandWidth = 680;

    /// <summary>No scene lies further from the menu.</summary>
    private const int MostStepsHome = 6;

    private static readonly Vector2 _sky = (960, 900);

    /// <summary>The loading screen is up, or the first scene has yet to come.</summary>
    public bool IsCovered => Scenes.Active.Entry.Key == "" || GlobalSceneManager.Instance._loadingScreen.Active;

    private static MenuScroll Islands => Scenes.Find<MenuScroll>()!;

    /// <summary>The button that leads on from what lies over the scene: home from a pause, and out of a screen for grown-ups.</summary>
    private static Vector2? WayOutOfPanel => ButtonInPanel("Home") ?? ButtonInPanel("Close");

    /// <summary>The scene stands, and the child can see it.</summary>
    public bool IsIn(string scene) => Scenes.Active.Entry.Key == scene && !IsCovered;

    /// <summary>Begins chance anew, so that whatever is left to it comes as after any other such call.</summary>
    public static void RepeatChance() => Chance.Begin(1);

    /// <summary>Jumps to a scene or a template by its key, and waits until it can be seen.</summary>
    public void JumpTo(string key)
    {
        EntryPoints.Find(key).Load(LoadingFade.Rest);
        PlayUntil(() => !IsCovered);
    }

    /// <summary>Turns the menu's wheel to an island, taps it, and waits until its scene can be seen.</summary>
    public void Enter(GamesType island)
    {
        TurnWheelTo(island);
        Tap($"{island}");
        PlayUntil(() => Scenes.Active.Entry.Key != GlobalSceneManager.Menu && !IsCovered);
    }

    /// <summary>From the menu to the fair, and there onto a ride, until the scene to which that leads can be seen.</summary>
    public void EnterRide(string ride)
    {
        Enter(GamesType.FairyTailsGame);
        PlayUntil(() => Scenes.Find("Blocker") == null);
        var attraction = Scenes.FindAll<Attraction>().Single(attraction => attraction.SceneObject.Name == ride);
        for (var steps = 0; !attraction.isInFocus; steps++)
        {
            if (steps == MostStepsHome)
                throw new InvalidOperationException($"{ride} never came to the middle of the fair");
            Wheel(_sky, -1);
            Play(1.5f);
        }
        // Where the fair's island was tapped, a second tap right after it chooses nothing.
        Play(1);
        Tap(ride);
        PlayUntil(() => !IsIn(ScenesManagerQ2.MenuScene) && !IsCovered);
    }

    /// <summary>Waits for the wheel to rest, and pulls it round until this island is in front.</summary>
    public void TurnWheelTo(GamesType island)
    {
        WaitForWheel();
        var spoke = Array.Find(Islands._platformObjects, spoke => spoke.Name == $"{island}")
            ?? throw new InvalidOperationException($"The wheel has no island {island}");
        for (var pulls = 0; !IsInFront(spoke); pulls++)
        {
            if (pulls == Islands._platformObjects.Length)
                throw new InvalidOperationException($"The wheel never came to {island}");
            Carry(_sky, _sky + (MathF.Sign(AngleOf(spoke)) * IslandWidth, 0));
            // A finger that has come to rest throws nothing.
            Play(0.3f);
            Release();
            WaitForWheel();
        }
    }

    /// <summary>Waits until an island of the menu stands in front and the wheel takes a finger.</summary>
    public void WaitForWheel()
    {
        PlayUntil(() => IsIn(GlobalSceneManager.Menu));
        var wheel = Islands;
        PlayUntil(() => !Playhouse.Shell.UserPreferences.Instance.IsInitialScrollNeed && wheel.ScrollInput.Enabled
            && Array.Exists(wheel._platformObjects, spoke => IsInFront(spoke) && spoke.Get<MenuContentView>()!.CanTap));
    }

    /// <summary>
    /// Taps the corner button, for as many steps as it takes, until the menu can be seen. Where a panel lies over the scene, as in a pause,
    /// it taps "Home" or "Close" there.
    /// </summary>
    /// <param name="byKey">With the back key in its place.</param>
    public void GoHome(bool byKey = false)
    {
        for (var steps = 0; ; steps++)
        {
            PlayUntil(() => !IsCovered);
            if (IsIn(GlobalSceneManager.Menu))
                return;
            if (steps == MostStepsHome)
                throw new InvalidOperationException($"The {(byKey ? "back key" : "corner")} doesn't lead home from {EntryPoints.Current}");
            // Where one finger counts, the corner feels no second one.
            if (!Touches.MultiTouch)
                ReleaseAll();
            if (WayOutOfPanel is { } button)
                Tap(button, FreeFinger);
            else if (byKey)
                Back();
            else
                Tap(Corner.Button, FreeFinger);
            // A step within the scene, such as out of a room, brings no loading screen.
            TryPlayUntil(() => IsCovered, seconds: 1);
        }
    }

    /// <summary>Turns the open book to a page, and waits until that is alive.</summary>
    /// <param name="page">0 is the first after the title.</param>
    public void TurnTo(int page)
    {
        var player = Player.instance ?? throw new InvalidOperationException("No book is open");
        // The title of a book without a menu is a page itself.
        player.SwitchToPage(player.project.mainMenuScene == null ? page + 1 : page);
        PlayUntil(() => player is { loading: false, busy: false });
    }

    /// <summary>The middle of a button outside of the corner, by its name; of several the topmost.</summary>
    private static Vector2? ButtonInPanel(string name) => Scenes.FindAll<Button>()
        .Where(button => button.SceneObject.Name == name)
        .Select(static button => Place.Of(button.SceneObject))
        .LastOrDefault(static place => place is { } point && !Corner.Contains(point));

    private static bool IsInFront(SceneObject spoke) => MathF.Abs(AngleOf(spoke)) < 0.1f;

    private static float AngleOf(SceneObject spoke) => Calc.AngleBetween(0, spoke.Transform.Angles.Z);
}
