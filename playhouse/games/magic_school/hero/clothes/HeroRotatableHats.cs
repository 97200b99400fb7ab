namespace Playhouse.Games.MagicSchool;

/// <summary>Of the school's raccoon.</summary>
public sealed class HeroRotatableHats : RotatableHats;
