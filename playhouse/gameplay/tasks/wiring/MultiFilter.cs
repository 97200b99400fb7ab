namespace Playhouse.Gameplay;

/// <summary>Permits what all of its filters permit.</summary>
public sealed class MultiFilter : Component, IFilterBehaviour
{
    internal IFilterBehaviour[] _filters = [];

    public bool IsPermitted() => _filters.Permit();
}
