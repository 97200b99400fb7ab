namespace Playhouse.Games.Planes;

/// <summary>Lets gestures pick only what steers the plane, or answers by itself, while its scene is there.</summary>
internal sealed class PickedLayers : Component
{
    internal int _layers;

    private int _before;

    protected override void OnEnable() => (_before, Gestures.Layers) = (Gestures.Layers, _layers);

    protected override void OnDisable() => Gestures.Layers = _before;

    /// <summary>Lets gestures pick other layers, until <see cref="PickUsual"/>.</summary>
    public void Pick(int layers) => Gestures.Layers = layers;

    public void PickUsual() => Pick(_layers);
}
