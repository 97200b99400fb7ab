/*
 * Builds a room with one tappable spot per listed hero, all sharing one loader, so each pick leads
 * to the same scene.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>A small theatre, on whose stage the heroes wait to be picked.</summary>
internal static class StageRoom
{
    private const float Distance = 4.7f;
    private const float Floor = -5;

    public static IReadOnlyList<string> ArtFolders => ["shared/particles", "shared/hand"];

    public static Vector3 HeroSize { get; } = (0.94f, 0.94f, 1);

    /// <summary>
    /// Index 0 stands at -1.5 * 4.7 = -7.05 and index 3 at 7.05, so the row is centred only for
    /// four heroes.
    /// </summary>
    public static Vector3 PlaceOf(HeroName hero) => ((Array.IndexOf(DressingScene.Heroes, hero) - 1.5f) * Distance, Floor);

    public static SceneObject Make()
    {
        var room = new SceneObject("Stage");
        var loader = room.Add(new DressingSceneLoader { _sceneToLoad = SceneName.Dressing });
        foreach (var hero in DressingScene.Heroes)
            HeroSpot.Add(room, hero, loader);
        return room;
    }
}
