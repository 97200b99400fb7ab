namespace Playhouse.Games.Boats;

/// <summary>A thing that is hidden in the boat.</summary>
/// <param name="Z">Its depth before it came on board.</param>
internal readonly record struct Dropped(ObjectDrag Obj, float Z);
