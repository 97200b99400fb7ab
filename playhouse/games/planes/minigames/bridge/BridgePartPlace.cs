namespace Playhouse.Games.Planes;

/// <summary>Where a part of a bridge belongs.</summary>
public sealed class BridgePartPlace : Component
{
    /// <summary>From the start: it stands on the ground. What has had support once keeps it.</summary>
    internal bool hasSupport;

    /// <summary>Those that rest on this one.</summary>
    internal List<BridgePartPlace> _dependents = [];

    /// <summary>Shows the shape of the part that is missing.</summary>
    internal SceneObject? _shadow;

    /// <summary>Its part has arrived.</summary>
    public void OnAccept()
    {
        _shadow?.Active = false;
        if (!hasSupport)
            return;
        foreach (var dependent in _dependents)
            dependent.hasSupport = true;
    }

    /// <summary>Its part is missing again.</summary>
    internal void Clear() => _shadow?.Active = true;
}
