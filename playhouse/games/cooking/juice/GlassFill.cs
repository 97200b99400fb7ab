using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Fills a glass with layers that rise from below, of which each earlier one lies over the later ones.</summary>
public sealed class GlassFill : Component, IValueSetter<Color[]>, IResettableBehaviour
{
    internal float _maxHeight = 5;

    /// <summary>Seconds for filling the glass.</summary>
    internal float _fillDuration = 2;

    /// <summary>Local y of an empty layer, below the glass.</summary>
    internal float _defaultYPosition = -4;

    /// <summary>Brings the layers that are missing, and has them added.</summary>
    internal ISpawnerBehaviour<SceneObject> _spawnerBehaviour = null!;
    internal readonly SceneEvent _colorSetted = new();
    internal readonly SceneEvent _glassFilled = new();

    private readonly List<SpriteRenderer> _sprites = [];
    private Collider? _collider;
    private Color[] _takenColors = [];
    private Sequence? _fillSequence;

    public void SetValue(Color[] color)
    {
        _takenColors = color;
        if (color.Length > _sprites.Count)
            _spawnerBehaviour.Spawn(color.Length - _sprites.Count);
        _colorSetted.Raise();
    }

    public void AddSprites(SceneObject spawned) => _sprites.Add(spawned.Get<SpriteRenderer>()!);

    /// <summary>Fills the glass with the layers that there are. Without any it counts as full at once.</summary>
    public void Fill()
    {
        _fillSequence = new Sequence().BoundTo(this).OnDone(_glassFilled.Raise);
        var count = Math.Min(_takenColors.Length, _sprites.Count);
        var order = count > 0 ? _sprites[0].Order : 0;
        for (var i = 0; i < count; i++)
        {
            var layer = _sprites[i];
            layer.Color = _takenColors[i];
            layer.Order = order;
            order = order > 0 ? order - 1 : order;
            var height = layer.Transform.LocalPosition.Y + _maxHeight / _takenColors.Length * (i + 1);
            _fillSequence.Join(layer.Transform.MoveLocalYTo(height, _fillDuration));
        }
    }

    public void ResetToDefault()
    {
        _fillSequence?.Kill();
        foreach (var layer in _sprites)
            layer.Transform.LocalPosition = layer.Transform.LocalPosition with { Y = _defaultYPosition };
    }

    /// <summary>Remembers who gets the glass.</summary>
    public void CacheCollider(Collider collider) => _collider = collider;

    public void ResetCollider() => _collider = null;

    /// <summary>Shows the juice on the guest who drinks it.</summary>
    public void SetCharacterGlassColor() => _collider.Alive()?.SceneObject.Get<IValueSetter<Color[]>>()?.SetValue(_takenColors);
}
