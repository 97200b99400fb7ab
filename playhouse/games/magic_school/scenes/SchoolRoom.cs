using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>A room of the school that can be entered.</summary>
/// <param name="Pack">Its own pictures and sounds.</param>
/// <param name="ArtFolders">Those of its drawings.</param>
internal sealed record SchoolRoom(SceneName Name, string Pack, Func<SceneObject> Make, IReadOnlyList<string> ArtFolders)
{
    public static IReadOnlyList<SchoolRoom> All =>
    [
        new(SceneName.Menu, MagicSchoolGame.Pack, HallTemplate.Make, HallTemplate.ArtFolders),
        new(SceneName.Potions, PotionsRoom.Pack, PotionsRoom.Make, PotionsRoom.ArtFolders),
        new(SceneName.Crystals, CrystalsRoom.Pack, CrystalsRoom.Make, CrystalsRoom.ArtFolders),
        new(SceneName.MagicWands, WandsRoom.Pack, WandsRoom.Make, WandsRoom.ArtFolders),
        new(SceneName.FlightOnBroom, FlightRoom.Pack, FlightRoom.Make, FlightRoom.ArtFolders),
        new(SceneName.Dressing, WardrobeRoom.Pack, WardrobeRoom.Make, WardrobeRoom.ArtFolders),
    ];

    public GameTemplate AsTemplate => new($"School{Name}", Make) { ArtFolders = ArtFolders };

    public SceneReference AsReference => new(Name, Templates.Find(AsTemplate.Key)!);
}
