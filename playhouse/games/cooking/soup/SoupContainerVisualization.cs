using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Gives a soup the color of what went into it last.</summary>
public sealed class SoupContainerVisualization : Component, IContainerVisualization
{
    /// <summary>Seconds of real time to wait for more food before the color changes.</summary>
    internal float _paintActionDelay;
    internal readonly SceneEvent<Color> _colorEvent = new();

    private static readonly Color _emptyPot = new(1, 0.92156863f, 0.015686275f);

    private ColorIdentifierData _colorIdentifier = null!;
    private IObjectIdentifier? _objectIdentifier;
    private Tween? _tween;

    public void SetData(ColorIdentifierData colorIdentifierData) => _colorIdentifier = colorIdentifierData;

    public void CollectIdentifier(IObjectIdentifier identifier)
    {
        _objectIdentifier = identifier;
        _tween?.Kill();
        if (_paintActionDelay > 0)
            _tween = Tweens.Call(_paintActionDelay, Paint).InRealTime().BoundTo(this);
        else
            Paint();
    }

    /// <summary>Empties the pot's color, and drops a change that is still to come.</summary>
    public void ResetVisualization()
    {
        _tween?.Kill();
        _colorEvent.Raise(_emptyPot);
    }

    /// <summary>Gives a bowl the color of the soup.</summary>
    public void ColorizeSceneObject(SceneObject spawnedObject)
    {
        if (_objectIdentifier != null)
            spawnedObject.Get<IColorizer>()?.SetColor(_colorIdentifier.GetColor(_objectIdentifier));
    }

    private void Paint() => _colorEvent.Raise(_colorIdentifier.GetColor(_objectIdentifier!));
}
