namespace Playhouse.Gameplay;

/// <summary>Permits what any of its filters permits.</summary>
public sealed class MultiAnyFilter : Component, IFilterBehaviour
{
    /// <summary>Asked in turn, up to the first that permits.</summary>
    internal IFilterBehaviour[] _filters = [];

    public bool IsPermitted() => Array.Exists(_filters, static filter => filter.IsPermitted());
}
