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

    /// <summary>What one sees of it.</summary>
    internal Renderer? _light;

    /// <summary>What it rests on is there for the first time.</summary>
    internal readonly SceneEvent _supported = new();

    private const float Glow = 0.95f;

    private Sequence? _beckoning;

    /// <summary>Its part has arrived.</summary>
    public void OnAccept()
    {
        _shadow?.Active = false;
        if (!hasSupport)
            return;
        foreach (var dependent in _dependents)
            dependent.Support();
    }

    /// <summary>Its part is missing again.</summary>
    internal void Clear() => _shadow?.Active = true;

    /// <summary>Draws the eye to it, unless its part is there.</summary>
    internal void Beckon()
    {
        if (_shadow is not { Active: true })
            return;
        _beckoning?.Finish();
        _beckoning = new Sequence().Append(_shadow.Transform.PunchScale((0.07f, 0.07f), 0.8f, swings: 4));
        if (_light is { } light)
            _beckoning.Insert(0, light.FadeTo(Glow, 0.15f)).Insert(0.4f, light.FadeTo(light.Color.A, 0.4f));
    }

    private void Support()
    {
        if (hasSupport)
            return;
        hasSupport = true;
        _supported.Raise();
    }
}
