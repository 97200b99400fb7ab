namespace Playhouse.Gameplay;

/// <summary>Switches whatever it is handed on, or off.</summary>
public sealed class StateChanger : Component
{
    internal bool _state;

    public void SetState(SceneObject target) => target.Active = _state;
}
