namespace Playhouse.Games.MagicSchool;

/// <summary>Loads the sounds of the crystals' room, and plays them by name.</summary>
internal static class CrystalsSounds
{
    private const string Group = "Crystals";

    /// <summary>In the order of <see cref="CrystalsSound"/>.</summary>
    private static readonly string[] _names =
    [
        "crystal-pick", "crystal-drop", "crystal-back", "term-right", "scroll-opens", "scroll-term", "scroll-away", "swirl", "potion-made",
        "hiccup", "cork-pops", "giggle",
    ];

    public static SoundPlayer AddTo(SceneObject room)
    {
        room.AddSounds(Group, CrystalsRoom.Pack, _names);
        var items = _names.Select(name => new SoundPlayerItem(new SoundItem(Group, name)));
        return room.Add(new SoundPlayer { _soundPlayerItems = [.. items] });
    }

    public static void Play(this SoundPlayer player, CrystalsSound sound) => player.PlaySound((int)sound);
}
