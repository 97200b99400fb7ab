using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

internal static class CrystalsSounds
{
    private const string Group = "Crystals";

    private static readonly string[] _names =
    [
        "crystal-pick", "crystal-drop", "crystal-back", "term-right", "scroll-opens", "scroll-term", "scroll-away", "swirl",
        "potion-made", "hiccup", "cork-pops", "giggle",
    ];

    public static SoundPlayer AddTo(SceneObject room)
    {
        room.AddSounds(Group, CrystalsRoom.Pack, _names);
        return room.Add(new SoundPlayer { _soundPlayerItems = [.. _names.Select(name => new SoundPlayerItem(new SoundItem(Group, name), Volume: 1, Pitch: 1))] });
    }

    public static void Play(this SoundPlayer player, CrystalsSound sound) => player.PlaySound((int)sound);
}
