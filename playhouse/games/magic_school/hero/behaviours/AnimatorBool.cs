namespace Playhouse.Games.MagicSchool;

/// <summary>What a state makes of a parameter.</summary>
public readonly record struct AnimatorBool(NameId param, bool state);
