namespace Playhouse.Games.MagicSchool;

/// <summary>A wide hall with five doors and a cupboard.</summary>
internal static class HallTemplate
{
    public const string Key = "MagicSchoolHall";

    public static IReadOnlyList<string> ArtFolders => ["magic_school/hall", "magic_school/magic"];

    public static SceneObject Make()
    {
        var hall = new SceneObject("Hall");
        hall.Add("Floor", at: (0, -3.6f), new BoxCollider { Size = (53.4f, 2.8f) }, new Ground());
        hall.Add(HallMagic.Make());
        return hall;
    }
}
