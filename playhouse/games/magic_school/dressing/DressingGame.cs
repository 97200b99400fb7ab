using Playhouse.Games.MagicSchool;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>
/// Four heroes on a stage. The child picks one, dresses it and takes its photo. It belongs to the module of the magic school.
/// </summary>
internal static class DressingGame
{
    public const string Pack = "dressing";

    private const string Scene = "DressingGame";
    private const string RoomAlone = "DressingRoom";

    public static MenuGame Island => new(GamesType.DressingGame, Scene, Pack) { Packs = [Pack, ClothDrawings.Pack] };

    public static IReadOnlyList<GameScene> Scenes =>
    [
        new(Scene, static () => new DressingScene()) { Hold = ScenesManagerDressing.Hold },
        // The way there is that of a child, who picks a hero.
        new(RoomAlone, static () => new DressingScene(SceneName.Dressing)) { Hold = ScenesManagerDressing.Hold },
    ];

    public static IReadOnlyList<GameTemplate> Templates =>
    [
        new(KeyOf(SceneName.Menu), StageRoom.Make) { ArtFolders = StageRoom.ArtFolders },
        new(KeyOf(SceneName.Dressing), DressingRoom.Make) { ArtFolders = DressingRoom.ArtFolders },
    ];

    public static SceneReference[] Rooms => [.. Enum.GetValues<SceneName>().Select(room => new SceneReference(room, Find(room)))];

    private static Template Find(SceneName room) => Stage.Templates.Find(KeyOf(room))!;

    private static string KeyOf(SceneName room) => room == SceneName.Menu ? "DressingStage" : "DressingRoom";
}
