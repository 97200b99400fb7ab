namespace Playhouse.Gameplay;

/// <summary>Asks its filter which of two events to raise.</summary>
public sealed class PermittedAction : Component, IAction
{
    internal IFilterBehaviour? _filter;
    internal readonly SceneEvent _permittedEvent = new();
    internal readonly SceneEvent _notPermittedEvent = new();

    public void DoAction() => (_filter.Permits() ? _permittedEvent : _notPermittedEvent).Raise();
}
