namespace Playhouse.Games.MagicSchool;

/// <summary>Loads the sounds of the potions' room, and plays them by name.</summary>
internal static class PotionsSounds
{
    public const string Group = "Potions' sounds";

    public static void AddTo(SceneObject room) => room.AddSounds(Group, PotionsRoom.Pack,
        "book-show", "book-move", "fruits-come", "fruit-touch", "fruit-up", "fruit-back", "fruit-drop", "soup-ready",
        "potion-magic", "hiccups", "burp", "burp-pop");

    /// <param name="delay">In seconds.</param>
    public static void Play(string sound, float delay = 0) => new SoundItem(Group, sound).Play(delay: delay);
}
