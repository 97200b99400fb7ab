namespace Playhouse.Gameplay;

/// <summary>Deals its angles like cards: all of them once, then all again in another order.</summary>
public sealed class ConfigureRotationByValues : Component, ITransformRotationConfigurable
{
    internal Vector3[] _rotationValues = [];

    private int _currentRotationId;

    protected override void OnWake() => Chance.Shuffle(_rotationValues);

    public void ConfigurePosition(SceneObject item)
    {
        if (_currentRotationId == _rotationValues.Length)
            Dispose();
        item.Transform.Angles = _rotationValues[_currentRotationId++];
    }

    /// <summary>Begins a new round.</summary>
    public void Dispose()
    {
        _currentRotationId = 0;
        Chance.Shuffle(_rotationValues);
    }
}
