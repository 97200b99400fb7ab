using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a filter tell whether the picture that is being painted was painted before.</summary>
internal sealed class PrefsGameplayIdSetter : Component, IAction
{
    internal PrefsFilter _prefsFilter = null!;
    internal PrefsGameplayIdHolder _prefsGameplayIdHolder = null!;

    public void DoAction() => _prefsFilter.CachePrefNameByString(_prefsGameplayIdHolder.GetName());
}
