namespace Playhouse.Games.Planes;

/// <summary>Where a part of a bridge belongs.</summary>
public sealed class BridgePartPlace : Component
{
    /// <summary>Whether a part can stand here: on the ground at once, otherwise as soon as what it rests on has been there.</summary>
    internal bool hasSupport;

    /// <summary>The places whose parts rest on this one.</summary>
    internal List<BridgePartPlace> _dependents = [];

    /// <summary>Shows the shape of the part that is missing.</summary>
    internal SceneObject? _shadow;

    /// <summary>The visible surface of the shadow.</summary>
    internal Renderer? _light;

    /// <summary>Raised when what it rests on is there for the first time.</summary>
    internal readonly SceneEvent _supported = new();

    private const float Glow = 0.95f;

    private Sequence? _beckoning;

    /// <summary>Hides the shadow as its part arrives, and supports what rests on it.</summary>
    public void OnAccept()
    {
        _shadow?.Active = false;
        if (!hasSupport)
            return;
        foreach (var dependent in _dependents)
            dependent.Support();
    }

    /// <summary>Shows the shadow again, as its part is missing.</summary>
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
