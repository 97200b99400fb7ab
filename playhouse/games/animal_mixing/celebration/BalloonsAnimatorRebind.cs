namespace Playhouse.Games.AnimalMixing;

/// <summary>Balloons that are restored together.</summary>
internal sealed record BalloonsAnimatorRebind(params Animator[] _balloonAnimators);
