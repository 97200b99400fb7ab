namespace Playhouse.Games.Planes;

/// <summary>Where something lies in the order of drawing.</summary>
internal sealed record SortedObject(string sortingLayerName, int sortingOrder);
