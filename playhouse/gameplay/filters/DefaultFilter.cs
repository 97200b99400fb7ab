/*
 * Answers with a stored flag, true at first, which only setting changes and asking leaves as it
 * is.
 */
namespace Playhouse.Gameplay;

/// <summary>Permits until it is switched off.</summary>
public sealed class DefaultFilter : Component, IFilterBehaviour, IBoolStateSetter
{
    internal bool _permissionState = true;

    public bool IsPermitted() => _permissionState;

    public void SetState(bool state) => _permissionState = state;
}
