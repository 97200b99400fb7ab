using Playhouse.Games.AnimalMixing;
using Playhouse.Games.Meadow;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse;

/// <summary>Everything that is there before the first scene.</summary>
internal static class App
{
    /// <summary>The islands that open a game; all others say "soon". The very first start presents the first.</summary>
    private static readonly MenuGame[] _games =
    [
        new(GamesType.SortingGame, Scene: "SortingMenu", AnimalGames.Pack),
        new(GamesType.PuzzleGame, Scene: "PuzzleMenu", AnimalGames.Pack),
        new(GamesType.LullabyGame, Scene: "LullabyMenu", AnimalGames.Pack),
        // The raccoon waits on the meadow until its school is built.
        new(GamesType.MagicSchool, Scene: "Meadow", Pack: "meadow"),
    ];

    public static void Begin() => Begin(GlobalSceneManager.Menu);

    /// <param name="firstScene">Its key.</param>
    /// <param name="template">The key of what it plays, for a scene that needs one.</param>
    public static void Begin(string firstScene, string? template = null)
    {
        Layers.Define();
        BinMsg.Register<StickerModel>();
        RegisterConfigurations();
        RegisterScenes();
        Open(firstScene, template).Forget();
    }

    private static void RegisterConfigurations()
    {
        Configurations.Register(nameof(AlternativeIcons), static () => new AlternativeIcons());
        Configurations.Register(nameof(MailConfiguration), static () => new MailConfiguration());
        Configurations.Register(nameof(PermissionsConfiguration), static () => new PermissionsConfiguration());
        Configurations.Register(nameof(RateConfigurationQ7), static () => new RateConfigurationQ7());
        Configurations.Register(nameof(ScreenConfiguration), Overlays.Configure);
    }

    private static void RegisterScenes()
    {
        // The first of the list: no way back leads to it.
        Scenes.Register<TransitionScene>(ConstantScenes.TransitionScene);
        Scenes.Register(GlobalSceneManager.Menu, () => new MenuScene(_games));
        Scenes.Register<MeadowScene>("Meadow");
        AnimalGames.Register();
    }

    private static async Task Open(string firstScene, string? template)
    {
        // Neither load is ever released: every scene needs the loading screen, and from every one the way home must be short.
        await Content.Load("shared", "loading");
        if (firstScene == GlobalSceneManager.Menu)
            _ = Content.Load("menu");
        foreach (var texts in (string[])["words", "screens", "islands"])
            Languages.Load($"shared/{texts}");
        Scenes.Permanent.Root.Add(LoadingCurtain.MakeWithManager());
        WakeServices();
        if (template == null)
            GlobalSceneManager.Instance.LoadScene(firstScene);
        else
            GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(firstScene, Templates.Find(template), canHideLoadingScreen: false);
    }

    /// <summary>They outlive all scenes. Each listens before the next one wakes, so that every one hears of the start.</summary>
    private static void WakeServices()
    {
        var services = Scenes.Permanent.Root.Add("Services", new StartAppPersistentContainer());
        services.Add(new DependencesBuilderProxy());
        services.Add(new AutoPrefsProxy());
        services.Add(new InternetChecker());
        services.Add(new Shell.UserPreferences());
        services.Add(new FullScreenMemory());
        services.Add(new RateUsQ7());
        services.Add(AnalyticsObject.Make());
        services.Add(new StartApp());
    }
}
