namespace Playhouse.Games.MagicSchool;

/// <summary>All that is heard of the raccoon.</summary>
public sealed class HeroSoundConfiguration : Configuration
{
    internal HeroSoundItem[] _heroSounds = [];

    public HeroSoundItem[] HeroSounds => _heroSounds;
}
