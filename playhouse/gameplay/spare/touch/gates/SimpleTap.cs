namespace Playhouse.Gameplay;

/// <summary>Lets the taps through that its filter permits.</summary>
public sealed class SimpleTap : Component, ITapBehaviour
{
    /// <summary>Null always permits.</summary>
    internal IFilterBehaviour? _filter;
    internal readonly SceneEvent _onTap = new();

    public void Tap()
    {
        if (_filter.Permits())
            _onTap.Raise();
    }
}
