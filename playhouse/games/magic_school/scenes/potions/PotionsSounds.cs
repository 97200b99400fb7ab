namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the potions' room.</summary>
internal static class PotionsSounds
{
    public const string Group = "Potions' sounds";

    public static void Add(SceneObject room) => room.AddSounds(Group, PotionsRoom.Pack,
        "book-show", "book-move", "fruits-come", "fruit-touch", "fruit-up", "fruit-back", "fruit-drop", "soup-ready",
        "potion-magic", "hiccups", "burp", "burp-pop");

    /// <param name="delay">In seconds.</param>
    public static void Play(string sound, float delay = 0) => new SoundItem(Group, sound).Play(delay: delay);
}
