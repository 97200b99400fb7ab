using Playhouse.Games.Dressing;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>A hall with a raccoon that is fed potions, wands and cake, and doors to the games in which these are earned.</summary>
internal static class MagicSchoolGame
{
    public const string Pack = "magic_school";

    private const string Scene = "MagicSchool";

    private static IReadOnlyList<string> OwnPacks => [.. SchoolRoom.All.Select(room => room.Pack), ClothDrawings.Pack];

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.MagicSchool, Scene, Pack) { Packs = OwnPacks }, DressingGame.Island],
        Packs = [.. OwnPacks, DressingGame.Pack],
        Scenes =
        [
            new(Scene, static () => new SchoolScene()) { Hold = MSScenesManager.FirstHold },
            // The way there is that of a child, who goes through a door of the hall.
            .. SchoolRoom.All.Where(room => room.Name != SceneName.Menu).Select(AsScene),
            .. DressingGame.Scenes,
        ],
        Templates = [.. SchoolRoom.All.Select(room => room.AsTemplate), .. DressingGame.Templates],
        ScreenSets = [() => SchoolScreens.Set],
        LeavesPersistentObjects = true,
    };

    private static GameScene AsScene(SchoolRoom room) => new($"{room.Name}", () => new SchoolScene(room.Name))
    {
        PrepareStandalone = static () => GameDataPrefs.HasShownStartScene = true,
    };
}
