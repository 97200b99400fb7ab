namespace Playhouse.Games.Cars;

/// <summary>Keeps the state of a car's face.</summary>
public sealed class KeepAnimatorState : AnimationStateKeeper;
