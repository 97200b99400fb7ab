namespace Playhouse.Games.MagicSchool;

/// <summary>A trigger that a state sets, or takes back.</summary>
public readonly record struct AnimatorTrigger(NameId param, bool isSet);
