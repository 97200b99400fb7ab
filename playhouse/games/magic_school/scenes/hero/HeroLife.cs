namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does by itself, and when it is touched.</summary>
internal static class HeroLife
{
    public static readonly HeroSoundType[] Laughs = [];

    public static HeroSoundItem[] Sounds => [HeroVoice.Of(HeroSoundType.HeroDrag)];
}
