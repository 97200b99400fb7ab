using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>A hall with a raccoon that is fed potions, wands and cake, and doors to the games in which these are earned.</summary>
internal static class MagicSchoolGame
{
    public const string Pack = "magic_school";

    private const string Scene = "MagicSchool";

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.MagicSchool, Scene, Pack)],
        Packs = [Pack],
        Scenes = [GameScene.Of<SchoolScene>(Scene) with { Hold = MSScenesManager.FirstHold }],
        Templates = [new(HallTemplate.Key, HallTemplate.Make) { ArtFolders = HallTemplate.ArtFolders }],
        HasSurvivors = true,
    };
}
