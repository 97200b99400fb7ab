using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;
using Playhouse.Games.Boats;
using Playhouse.Games.Cars;
using Playhouse.Games.ColoringBook;
using Playhouse.Games.ColoringByTask;
using Playhouse.Games.Cooking;
using Playhouse.Games.MagicSchool;
using Playhouse.Games.Planes;
using Playhouse.Games.Shapes;
using Playhouse.Painting;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse;

/// <summary>Everything that is there before the first scene.</summary>
internal static class App
{
    /// <summary>The very first start presents the first island of the first.</summary>
    public static IReadOnlyList<GameModule> Games =>
    [
        AnimalGames.Module,
        ColoringBookGame.Module,
        ColoringByTaskGame.Module,
        MagicSchoolGame.Module,
        CarsGame.Module,
        ShapesGame.Module,
        CookingGame.Module,
        BoatsGame.Module,
        PlanesGame.Module,
        PictureBooks.Module,
    ];

    /// <summary>The packs that the loading screen and the menu are made of.</summary>
    public static IReadOnlyList<string> NeededPacks => ["shared", "loading", "menu"];

    /// <summary>
    /// What every copy has beside its packs, whatever its publisher leaves to a server. Without the settings, what a child has reached
    /// can't be read.
    /// </summary>
    public static IReadOnlyList<string> NeededFiles =>
    [
        "resources/KelvoData/StoreData.json",
        "resources/Reserve/colors.bytes",
        "resources/Reserve/names.bytes",
        "resources/Reserve/sizes.bytes",
        "resources/countries.txt",
        "shipped/settings.txt",
        "shipped/version.txt",
    ];

    /// <summary>Whether parents rather look at icons or at banners of the publisher's other apps.</summary>
    private static AbTestProperty MoreAppsTest => new()
    {
        AbTestName = "more_apps",
        AbTestVariants = ["more_apps_panel", "more_apps_banners"],
    };

    public static void Begin() => Begin(new EntryPoint(GlobalSceneManager.Menu));

    /// <param name="games">In place of <see cref="Games"/>.</param>
    public static void Begin(EntryPoint first, IReadOnlyList<GameModule>? games = null)
    {
        games ??= Games;
        Layers.Define();
        DeveloperOverlay.HearsKey = AppSettings.IsForDevelopers;
        BinMsg.Register<StickerModel>();
        BusNames.Register<SpawnerChannel>();
        PaintEffects.Register();
        PictureBooks.Register();
        RegisterConfigurations(games);
        RegisterScenes(games);
        foreach (var game in games)
            game.Register();
        Open(first).Forget();
    }

    private static void RegisterConfigurations(IReadOnlyList<GameModule> games)
    {
        Configurations.Register(nameof(AbTestConfiguration), static () => new AbTestConfiguration { AbTests = [MoreAppsTest] });
        Configurations.Register(nameof(AdvertisingKeysConfiguration), static () => new AdvertisingKeysConfiguration());
        Configurations.Register(nameof(AlternativeIcons), static () => new AlternativeIcons());
        Configurations.Register(nameof(KelvoServerConfiguration), static () => new KelvoServerConfiguration());
        Configurations.Register(nameof(MailConfiguration), static () =>
            KelvoServerPrefs.Configuration.HasServer ? new MailConfigurationServer() : new MailConfiguration());
        Configurations.Register(nameof(PermissionsConfiguration), static () => new PermissionsConfiguration());
        Configurations.Register(nameof(RateConfigurationQ7), static () => new RateConfigurationQ7());
        Configurations.Register(nameof(ScreenConfiguration), () => Overlays.Configure(games));
    }

    private static void RegisterScenes(IReadOnlyList<GameModule> games)
    {
        // The first of the list: no way back leads to it.
        Scenes.Register<TransitionScene>(ConstantScenes.TransitionScene);
        Scenes.Register(GlobalSceneManager.Menu, () => new MenuScene([.. games.SelectMany(game => game.Islands)]));
    }

    private static async Task Open(EntryPoint first)
    {
        // None of these loads is ever released: every scene needs the loading screen, and from every one the way home must be short.
        await Wait.All(Content.LoadPacks("shared"), Content.Load("loading"));
        if (first.Scene == GlobalSceneManager.Menu)
            _ = Content.LoadPacks("menu");
        foreach (var texts in (string[])["words", "screens", "islands", "downloads", "account", "promotions", "books"])
            Languages.Load($"shared/{texts}");
        Scenes.Permanent.Root.Add(LoadingFade.MakeWithManager());
        WakeServices();
        first.Load();
    }

    /// <summary>They outlive all scenes. Each listens before the next one wakes, so that every one hears of the start.</summary>
    private static void WakeServices()
    {
        var services = Scenes.Permanent.Root.Add("Services", new StartAppPersistentContainer());
        services.Add(new DependencesBuilderProxy());
        services.Add(new AutoPrefsProxy());
        services.Add(new InternetChecker());
        services.Add(new Shell.UserPreferences());
        services.Add(new FullScreenPreference());
        services.Add(new RateUsQ7());
        services.Add(AnalyticsObject.Make());
        var downloads = services.Add(ContentPackDownloader.Make());
        services.Add(BookServices.Make(downloads.Get<DownloadErrorHandler>()!));
        // All books and popups move by it.
        TweenUI.WakeDriver();
        services.Add(new StartApp());
        services.Add(new OnlineServices());
    }
}
