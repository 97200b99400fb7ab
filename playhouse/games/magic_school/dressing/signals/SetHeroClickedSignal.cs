namespace Playhouse.Games.Dressing;

/// <summary>The hero was touched.</summary>
public sealed class SetHeroClickedSignal : ASignal;
