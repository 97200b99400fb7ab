namespace Playhouse.Games.Planes;

/// <summary>Tells how far the row of planes has moved, for what the wind of it catches.</summary>
public sealed class PlanesListAnimator : Component
{
    internal ScrollView planesListRect = null!;

    /// <summary>Raised with the share of the row by which it has moved on.</summary>
    internal readonly SceneEvent<float> _moved = new();

    private float _lastNormalizedPosition;
    private bool _isInitialized;

    public void Initialize()
    {
        if (_isInitialized)
            return;
        _isInitialized = true;
        _lastNormalizedPosition = planesListRect.HorizontalShare;
    }

    /// <summary>Call it whenever the row has moved.</summary>
    public void OnScrollValueChange()
    {
        Initialize();
        var position = planesListRect.HorizontalShare;
        _moved.Raise(position - _lastNormalizedPosition);
        _lastNormalizedPosition = position;
    }
}
