namespace Playhouse.Games.MagicSchool;

/// <summary>Lets what hangs from the hats of the school's raccoon swing with its head.</summary>
public sealed class HeroRotatableHats : RotatableHats;
