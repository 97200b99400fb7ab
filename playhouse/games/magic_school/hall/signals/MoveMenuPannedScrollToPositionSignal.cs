namespace Playhouse.Games.MagicSchool;

/// <summary>Pans the hall to a point of the world, in so many seconds. True lets the child pan again afterwards.</summary>
public sealed class MoveMenuPannedScrollToPositionSignal : ASignal<Vector3, float, bool>;
