namespace Playhouse.Games.MagicSchool;

/// <summary>A wide hall with a door to each room, and a cupboard.</summary>
internal static class HallTemplate
{
    public static IReadOnlyList<string> ArtFolders => ["magic_school/hall", "magic_school/magic"];

    public static SceneObject Make()
    {
        var hall = new SceneObject("Hall");
        var panning = HallPanning.AddTo(hall);
        // A swipe may begin on whatever stands in it.
        var room = hall.Add("Room", new DragForwarder { _scrollView = panning.Get<ScrollView>()! });
        HallScenery.AddTo(room, panning);
        room.Add("Floor", at: (0, -3.6f), new BoxCollider { Size = (55, 2.8f) }, new Ground());
        var doors = HallDoors.AddTo(room);
        HallCupboard.AddTo(room);
        HallDecor.AddTo(room, [.. SchoolRoom.All.Select(static room => room.Door).OfType<HallDoor>()]);
        room.Add(HallMagic.Make());
        room.Add("Hum", new MenuSoundPlayer { menuSoundGroup = SchoolSounds.Hall, _MagicLineClipName = "hall-magic-line" });
        HallHints.AddTo(hall, doors);
        return hall;
    }
}
