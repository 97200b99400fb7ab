using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Makes the object that carries the game from scene to scene.</summary>
internal static class KernelObject
{
    public static SceneObject Make(bool isForOneScene = false) => new("Kernel", new PopupsContainer(), new SceneLoader(), new Kernel
    {
        mConfig = new Config(),
        mFormSettings = ShapesForms.All,
        mSfxManagerTemplate = AudioTemplates.Sfx,
        mVoiceManagerTemplate = AudioTemplates.Voice,
        mMusicManagerTemplate = AudioTemplates.Music,
        _isForOneScene = isForOneScene,
    });

    /// <summary>Readies the game for a scene that is opened without the way that leads there.</summary>
    public static void PrepareStandalone(string scene)
    {
        var game = Configurations.Get<GameManager>(nameof(GameManager))!;
        (game.GameType, game.LevelId) = ($"{LevelType.Colors}", 1);

        var kernel = Kernel.Singleton?.SceneObject ?? Scenes.Permanent.Root.Add(Make(isForOneScene: true));
        var manager = GlobalSceneManager.Instance;
        manager.AnySceneLoadCompleted.Add(Arrive);

        void Arrive()
        {
            manager.AnySceneLoadCompleted.Remove(Arrive);
            if (Scenes.Active.Entry.Key == scene)
                kernel.Alive()?.Get<SceneLoader>()!.OnLoadCompleted(scene);
        }
    }
}
