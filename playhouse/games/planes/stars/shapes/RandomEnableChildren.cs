using Playhouse.Core;

namespace Playhouse.Games.Planes;

/// <summary>Shows one figure of stars at a time, never the same twice in a row.</summary>
public sealed class RandomEnableChildren : Component, IStarPicture
{
    internal SceneObject[] _childObjects = [];

    /// <summary>How many stars a figure has.</summary>
    internal int _lastStarIndex = 10;

    private static readonly PerRun<RandomEnableChildren?> _instance = new();

    private SceneObject? _shapeObject;
    private URandom? _randomNumber;

    /// <summary>The first one that woke.</summary>
    public static RandomEnableChildren? instance => _instance.Value.Alive();

    /// <summary>The star that was collected last in this figure: 0 for none.</summary>
    public int _lastCollctedStarIndex { get; internal set; }

    public Transform? MissingStar =>
        SceneObject.ActiveInTree && _lastCollctedStarIndex < _lastStarIndex
            ? _shapeObject?.Transform.Children[_lastCollctedStarIndex]
            : null;

    public float Share => (float)_lastCollctedStarIndex / _lastStarIndex;

    protected override void OnWake()
    {
        if (instance == null)
            _instance.Value = this;
    }

    protected override void OnStart()
    {
        if (_childObjects.Length == 0)
            return;
        _randomNumber = new URandom(0, _childObjects.Length - 1);
        EnableNextShape();
    }

    public void EnableNextShape()
    {
        _lastCollctedStarIndex = 0;
        _shapeObject?.Active = false;
        if (_randomNumber == null)
            return;
        _shapeObject = _childObjects[_randomNumber.Next()];
        foreach (var star in _shapeObject.Transform.Children)
            star.SceneObject.Active = true;
        _shapeObject.Active = true;
    }
}
