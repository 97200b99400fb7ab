namespace Playhouse.Games.MagicSchool;

/// <summary>Loads the wardrobe's sounds, and plays them by name.</summary>
internal static class WardrobeSounds
{
    private const string Group = "Wardrobe's sounds";

    public static void AddTo(SceneObject room) =>
        room.AddSounds(Group, WardrobeRoom.Pack, "cloth-up", "cloth-back", "cloth-on", "row-turns");

    public static void Play(string sound) => new SoundItem(Group, sound).Play();
}
