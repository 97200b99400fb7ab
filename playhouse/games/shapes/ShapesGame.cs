/*
 * Describes the shapes games as a module: an island that leads to their menu by way of the entry
 * scene, their pack, their scenes and a factory for the configuration. Each read of Module builds
 * a new one.
 */
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Four games with shapes that want to go into their holes.</summary>
internal static class ShapesGame
{
    public const string Pack = "shapes";

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.ShapeGame, ShapesScenes.MainMenu, Pack) { Via = ShapesScenes.Entry }],
        Packs = [Pack],
        Scenes =
        [
            GameScene.Of<EntryScene>(ShapesScenes.Entry),
            SceneOf<ShapesMenuScene>(ShapesScenes.MainMenu),
            SceneOf<MainGameScene>(ShapesScenes.MainGame),
            SceneOf<ExtraGameScene>(ShapesScenes.ExtraGame),
        ],
        Configurations = [(nameof(GameManager), static () => new GameManager())],
    };

    /// <summary>
    /// Adds a standalone preparation for the scene's own key, which the entry scene, made by
    /// GameScene.Of directly, goes without.
    /// </summary>
    private static GameScene SceneOf<T>(string key) where T : SceneDefinition, new() =>
        GameScene.Of<T>(key) with { PrepareStandalone = () => KernelObject.PrepareStandalone(key) };
}
