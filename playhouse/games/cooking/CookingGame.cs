using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>A café with four hungry guests, and four trolleys that unfold into rooms to cook in.</summary>
internal static class CookingGame
{
    public const string Pack = "cooking";

    private const string Scene = "Cooking";

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.Cooking, Scene, Pack)],
        Packs = [Pack],
        Scenes = [GameScene.Of<CafeScene>(Scene)],
    };
}
