namespace Playhouse.Games.MagicSchool;

/// <summary>A wide hall with five doors and a cupboard.</summary>
internal static class HallTemplate
{
    public const string Key = "MagicSchoolHall";

    public static IReadOnlyList<string> ArtFolders => ["magic_school/hall", "magic_school/magic", "shared/particles", "shared/hand"];

    public static SceneObject Make()
    {
        var hall = new SceneObject("Hall");
        var panning = HallPanning.Add(hall);
        HallScenery.Add(hall, panning);
        hall.Add("Floor", at: (0, -3.6f), new BoxCollider { Size = (55, 2.8f) }, new Ground());
        var doors = HallDoors.Add(hall);
        HallCupboard.Add(hall);
        HallLife.Add(hall);
        hall.Add(HallMagic.Make());
        hall.Add("Hum", new MenuSoundPlayer { menuSoundGroup = SchoolSounds.Hall, _MagicLineClipName = HallSounds.MagicLine });
        HallHints.Add(hall, doors);
        return hall;
    }
}
