/*
 * Shows the listed parts when a mini-game load starts and hides them once the boats have loaded.
 */
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Parts of a boat that are there in the boathouse, and not at sea.</summary>
public sealed class Headquarters : Component
{
    internal SceneObject[] _headquarters = [];

    protected override void OnWake()
    {
        // With nothing to switch it never subscribes. Otherwise the parts keep the state they woke
        // in until the first event.
        if (_headquarters.Length == 0)
        {
            Enabled = false;
            return;
        }
        ListenUntilDestroyed(SceneTransition.OnMiniGameLoadStart, EnableHeadquarters);
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, DisableHeadquarters);
    }

    public void EnableHeadquarters() => Switch(true);

    public void DisableHeadquarters() => Switch(false);

    private void Switch(bool isOn)
    {
        foreach (var part in _headquarters)
            part.Active = isOn;
    }
}
