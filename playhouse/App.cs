using Playhouse.Games.Meadow;
using Playhouse.Shell;

namespace Playhouse;

/// <summary>Everything that is there before the first scene.</summary>
internal static class App
{
    public const string FirstScene = "Meadow";

    public static void Begin()
    {
        Layers.Define();
        BinMsg.Register<StickerModel>();
        Configurations.Register(nameof(ScreenConfiguration), Overlays.Configure);
        Configurations.Register(nameof(RateConfigurationQ7), static () => new RateConfigurationQ7());
        Configurations.Register(nameof(AlternativeIcons), static () => new AlternativeIcons());
        Configurations.Register(nameof(MailConfiguration), static () => new MailConfiguration());
        Configurations.Register(nameof(PermissionsConfiguration), static () => new PermissionsConfiguration());
        // The first of the list: no way back leads to it.
        Scenes.Register<TransitionScene>(ConstantScenes.TransitionScene);
        Scenes.Register<MeadowScene>(FirstScene);
        // Its pictures are made ready while the services wake.
        Scenes.Load(FirstScene);
        WakeServices();
    }

    /// <summary>They outlive all scenes. Each listens before the next one wakes, so that every one hears of the start.</summary>
    private static void WakeServices()
    {
        var services = Scenes.Permanent.Root.Add("Services", new StartAppPersistentContainer());
        services.Add(new DependencesBuilderProxy());
        services.Add(new AutoPrefsProxy());
        services.Add(new InternetChecker());
        services.Add(new StartApp());
    }
}
