namespace Playhouse.Gameplay;

/// <summary>Tells where in the world the screen is touched, whatever lies there.</summary>
public sealed class TouchDetector : Component, IValueSetter<Camera>
{
    internal IFilterBehaviour? _filterBehaviour;

    /// <summary>A touch has begun. Of several fingers, the first is told in every frame as if it had just come down.</summary>
    internal readonly SceneEvent<Vector2> _touch = new();

    /// <summary>In every further frame of a touch, and for all fingers but the first.</summary>
    internal readonly SceneEvent<Vector2> _longTouch = new();

    /// <summary>The only finger was lifted.</summary>
    internal readonly SceneEvent _unTouch = new();

    private Camera? _camera;

    protected override void OnFrame()
    {
        if (Touches.Count == 0 || !_filterBehaviour.Permits())
            return;
        if (Touches.Count > 1)
            TellAll();
        else if (Touches.WentUp)
            UnTouch();
        else
            Tell(Touches.WentDown ? _touch : _longTouch, Touches.Position);
    }

    /// <summary>The one that looks at what is touched; until there is one, it is the main camera.</summary>
    public void SetValue(Camera value) => _camera = value;

    public void UnTouch() => _unTouch.Raise();

    private void TellAll()
    {
        for (var i = 0; i < Touches.Count; i++)
            Tell(i == 0 ? _touch : _longTouch, Touches.All[i].Position);
    }

    private void Tell(SceneEvent<Vector2> listeners, Vector2 pixel)
    {
        if ((_camera.Alive() ?? Camera.Main) is { } camera)
            listeners.Raise(camera.ToWorld(pixel));
    }
}
