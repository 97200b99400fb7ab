using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Gives a soup the colour of what went into it last.</summary>
public sealed class SoupContainerVisualization : Component, IContainerVisualization
{
    /// <summary>Seconds of real time for which it waits whether more comes.</summary>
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

    /// <summary>Also what is still to be painted is forgotten.</summary>
    public void ResetVisualization()
    {
        _tween?.Kill();
        _colorEvent.Raise(_emptyPot);
    }

    /// <summary>Fills a bowl.</summary>
    public void ColorizeSceneObject(SceneObject spawnedObject)
    {
        if (_objectIdentifier != null)
            spawnedObject.Get<IColorizer>()?.SetColor(_colorIdentifier.GetColor(_objectIdentifier));
    }

    private void Paint() => _colorEvent.Raise(_colorIdentifier.GetColor(_objectIdentifier!));
}
