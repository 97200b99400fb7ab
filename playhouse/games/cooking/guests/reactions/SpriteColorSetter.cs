using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Piles up colored layers, of which each earlier one lies over the later ones: what a guest has drunk.</summary>
public sealed class SpriteColorSetter : Component, IValueSetter<Color[]>, IResettableBehaviour
{
    /// <summary>The height of all layers together.</summary>
    internal float _range = 4;

    /// <summary>Raised with the number of missing layers. The listener must add them before it returns.</summary>
    internal readonly SceneEvent<int> _wantingColorsCount = new();

    private readonly List<SpriteRenderer> _spriteRenderers = [];
    private Color[] _colors = [];

    public void SetValue(Color[] value)
    {
        _colors = value;
        ConfigureColors();
    }

    public void ConfigureColors()
    {
        var missing = _colors.Length - _spriteRenderers.Count;
        if (missing > 0)
            _wantingColorsCount.Raise(missing);
        SetupSprites();
    }

    public void AddSpriteRenderer(SceneObject spawned) => _spriteRenderers.Add(spawned.Get<SpriteRenderer>()!);

    public void SetupSprites()
    {
        ResetToDefault();
        if (_spriteRenderers.Count == 0)
            return;
        var step = _range / _colors.Length;
        var order = _spriteRenderers[0].Order;
        for (var i = 0; i < Math.Min(_colors.Length, _spriteRenderers.Count); i++)
        {
            var layer = _spriteRenderers[i];
            layer.Color = _colors[i];
            layer.Transform.LocalPosition = (0, -_range + step * (i + 1));
            layer.Order = order;
            order = order > 0 ? order - 1 : order;
        }
    }

    public void ResetToDefault()
    {
        foreach (var layer in _spriteRenderers)
            layer.Transform.LocalPosition = layer.Transform.LocalPosition with { Y = -_range };
    }
}
