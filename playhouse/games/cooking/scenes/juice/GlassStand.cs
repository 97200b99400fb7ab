namespace Playhouse.Games.Cooking;

/// <summary>The place under the spout, where a fresh glass stands as soon as the last one is a guest's.</summary>
internal sealed class GlassStand : Component
{
    internal Func<Glass> _make = null!;
    internal readonly SceneEvent<SceneObject> _stands = new();

    private Glass? _glass;

    public Glass Glass => _glass!;

    public bool HasGlass => _glass != null;

    /// <summary>For a new round: there may be one already.</summary>
    public void Provide()
    {
        if (_glass == null)
            Renew();
    }

    private void Renew()
    {
        _glass = _make();
        _glass._dish._served.Add(_ => Renew());
        _stands.Raise(_glass.SceneObject);
    }
}
