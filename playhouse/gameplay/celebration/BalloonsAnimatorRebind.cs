namespace Playhouse.Gameplay;

/// <summary>Balloons that are restored together.</summary>
internal sealed record BalloonsAnimatorRebind(params Animator[] _balloonAnimators);
