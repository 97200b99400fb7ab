namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the hall's magic. Each is a sound file of the school.</summary>
internal static class MagicSounds
{
    public const string FrogChirrup = "frog-chirrup";
    public const string FrogLeap = "frog-leap";
    public const string ButterflyOff = "butterfly-off";
    public const string BalloonBurst = "balloon-burst";
    public const string BubbleBurst = "bubble-burst";
    public const string GhostPeep = "ghost-peep";
    public const string GhostTitter = "ghost-titter";
    public const string FireworkBloom = "firework-bloom";
    public const string WhirlwindComes = "whirlwind-comes";
    public const string WhirlwindLaugh = "whirlwind-laugh";
    public const string MagicLine = "magic-line";
    public const string LineBegins = "line-begins";

    public static string[] All { get; } =
    [
        FrogChirrup, FrogLeap, ButterflyOff, BalloonBurst, BubbleBurst, GhostPeep, GhostTitter, FireworkBloom, WhirlwindComes,
        WhirlwindLaugh, MagicLine, LineBegins,
    ];

    /// <summary>Each time a little higher or lower, for what is heard often.</summary>
    public static void Play(string sound, float volume = 1) =>
        SoundSet.Find(SchoolSounds.Hall)?.Play(sound, volume, pitch: Chance.Range(0.9f, 1.12f));
}
