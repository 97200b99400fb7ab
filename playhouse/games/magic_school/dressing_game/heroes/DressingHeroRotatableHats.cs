using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Of one of the game's heroes.</summary>
public sealed class DressingHeroRotatableHats : RotatableHats;
