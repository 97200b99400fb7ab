using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Permits while nothing is brought to the guests, by a finger or in flight.</summary>
internal sealed class EmptyHandFilter : Component, IFilterBehaviour
{
    private bool _isEmpty = true;

    private static WatchingEyesChannel Channel => Bus.GetChannel<WatchingEyesChannel>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Channel.GetSignal<WatchingEyesChannel.OnEnableWatch>(), Fill);
        ListenUntilDisabled(Channel.GetSignal<WatchingEyesChannel.OnDisableWatch>(), Empty);
    }

    public bool IsPermitted() => _isEmpty;

    private void Fill() => _isEmpty = false;

    private void Empty() => _isEmpty = true;
}
