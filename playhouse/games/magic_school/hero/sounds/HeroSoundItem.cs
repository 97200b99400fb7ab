namespace Playhouse.Games.MagicSchool;

/// <summary>The sound for one of the raccoon's doings.</summary>
public readonly record struct HeroSoundItem(HeroSoundType SoundType, SoundItem Sound);
