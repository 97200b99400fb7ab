using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>A room of the school that can be entered, and all that the school needs to know of it.</summary>
/// <param name="Pack">Its own pictures and sounds.</param>
/// <param name="ArtFolders">Those of its own drawings. What rooms share comes with each.</param>
/// <param name="Tune">A sound of the school's pack, as is the line.</param>
/// <param name="Line">What is said as the child comes in. The hall says the game's name, and only at first.</param>
/// <param name="Door">The way in. Only the hall has none.</param>
internal sealed record SchoolRoom(
    SceneName Name, string Pack, Func<SceneObject> Make, IReadOnlyList<string> ArtFolders, string Tune, string? Line, HallDoor? Door)
{
    /// <summary>Those of the hand, the bursts, and the button that plays again, which nobody sees before the first win.</summary>
    private static readonly string[] _sharedFolders = ["shared/particles", "shared/hand", "shared/buttons"];

    public static IReadOnlyList<SchoolRoom> All =>
    [
        new(SceneName.Menu, MagicSchoolGame.Pack, HallTemplate.Make, HallTemplate.ArtFolders, Tune: "magic-school", Line: null, Door: null),
        new(SceneName.Potions, PotionsRoom.Pack, PotionsRoom.Make, PotionsRoom.ArtFolders,
            Tune: "magic-potions", Line: "say-magic-potions", Door: new("potions", X: -13.2f, Bit: "hall-bit-bubble", SparkDelay: 9)),
        new(SceneName.Crystals, CrystalsRoom.Pack, CrystalsRoom.Make, CrystalsRoom.ArtFolders,
            Tune: "magic-crystals", Line: "say-magic-crystals", Door: new("crystals", X: 13.2f, Bit: "hall-bit-gem", SparkDelay: 5)),
        new(SceneName.MagicWands, WandsRoom.Pack, WandsRoom.Make, WandsRoom.ArtFolders,
            Tune: "magic-wands", Line: "say-magic-wands", Door: new("wands", X: 21.95f, Bit: "hall-bit-star", SparkDelay: 17)),
        new(SceneName.FlightOnBroom, FlightRoom.Pack, FlightRoom.Make, FlightRoom.ArtFolders,
            Tune: "magic-flight", Line: "say-magic-flight", Door: new("flight", X: 5.15f, Bit: "hall-bit-feather", SparkDelay: 1)),
        new(SceneName.Dressing, WardrobeRoom.Pack, WardrobeRoom.Make, WardrobeRoom.ArtFolders,
            Tune: "magic-wardrobe", Line: "say-magic-wardrobe", Door: new("clothes", X: -21.95f, Bit: "hall-bit-heart", SparkDelay: 13)),
    ];

    public GameTemplate AsTemplate => new($"School{Name}", MakeWithVoice) { ArtFolders = [.. ArtFolders, .. _sharedFolders] };

    public SceneReference AsReference => new(Name, Templates.Find(AsTemplate.Key)!);

    private SceneObject MakeWithVoice()
    {
        var room = Make();
        if (Line != null)
            room.Add(new PrizeAnnouncer { _narrator = room.AddNarrator(Line, (SpeechType.IntroductionStart, [Line])) });
        return room;
    }
}
