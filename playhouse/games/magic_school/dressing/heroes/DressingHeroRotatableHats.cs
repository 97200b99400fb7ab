using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Lets what hangs from the hats of one of the game's heroes swing with its head.</summary>
public sealed class DressingHeroRotatableHats : RotatableHats;
