namespace Playhouse.Games.Garage;

/// <summary>A painting tool was picked up; tells whether the driver may react to it.</summary>
public sealed class UseBrushSignal : ASignal<bool>;
