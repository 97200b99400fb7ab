using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>A room of the school that can be entered.</summary>
/// <param name="Pack">Its own pictures and sounds.</param>
/// <param name="ArtFolders">Those of its drawings.</param>
/// <param name="Line">What is said as the child comes in. The hall says the game's name, and only at first.</param>
internal sealed record SchoolRoom(
    SceneName Name, string Pack, Func<SceneObject> Make, IReadOnlyList<string> ArtFolders, string? Line = null)
{
    public static IReadOnlyList<SchoolRoom> All =>
    [
        new(SceneName.Menu, MagicSchoolGame.Pack, HallTemplate.Make, HallTemplate.ArtFolders),
        new(SceneName.Potions, PotionsRoom.Pack, PotionsRoom.Make, PotionsRoom.ArtFolders, "say-magic-potions"),
        new(SceneName.Crystals, CrystalsRoom.Pack, CrystalsRoom.Make, CrystalsRoom.ArtFolders, "say-magic-crystals"),
        new(SceneName.MagicWands, WandsRoom.Pack, WandsRoom.Make, WandsRoom.ArtFolders, "say-magic-wands"),
        new(SceneName.FlightOnBroom, FlightRoom.Pack, FlightRoom.Make, FlightRoom.ArtFolders, "say-magic-flight"),
        new(SceneName.Dressing, WardrobeRoom.Pack, WardrobeRoom.Make, WardrobeRoom.ArtFolders, "say-magic-wardrobe"),
    ];

    public GameTemplate AsTemplate => new($"School{Name}", MakeWithVoice) { ArtFolders = ArtFolders };

    public SceneReference AsReference => new(Name, Templates.Find(AsTemplate.Key)!);

    private SceneObject MakeWithVoice()
    {
        var room = Make();
        if (Line != null)
            room.Add(new PrizeAnnouncer { _narrator = room.AddNarrator(Line, (SpeechType.IntroductionStart, [Line])) });
        return room;
    }
}
