namespace Playhouse.Games.Planes;

/// <summary>Shows a bridge complete while its scene is made. In play its parts wait together.</summary>
public sealed class ConfigMode : Component
{
    internal bool _configMode;

    /// <summary>Whether its parts are known.</summary>
    internal bool _inited;

    /// <summary>Holds the parts in play.</summary>
    internal Transform _bridgePartsTransform = null!;
    internal List<BridgePart> _children = [];

    protected override void OnStart()
    {
        _configMode = false;
        Apply();
    }

    public void Init() => _inited = true;

    /// <summary>Moves the parts to where the changed settings want them.</summary>
    internal void Apply()
    {
        foreach (var part in _children)
            Put(part.Transform, _configMode ? part.PartTargetPlace.Transform : _bridgePartsTransform);
    }

    private static void Put(Transform part, Transform parent)
    {
        if (part.Parent == parent)
            return;
        part.SetParent(parent);
        part.LocalPosition = Vector3.Zero;
    }
}
