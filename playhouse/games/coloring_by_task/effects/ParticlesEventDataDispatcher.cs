/*
 * Sends pointers over the EffectsChannel, either straight from an event that carries one or from
 * the cache, for events that carry none.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a scene's events begin and end the trails of fingers.</summary>
internal sealed class ParticlesEventDataDispatcher : Component
{
    private PointerEvent? _cachedEventData;

    private static EffectsChannel Channel => Bus.GetChannel<EffectsChannel>();

    public void CachePointer(PointerEvent pointer) => _cachedEventData = pointer;

    public void AddCachedEventData()
    {
        if (_cachedEventData != null)
            DispatchAddEventDataSignal(_cachedEventData);
    }

    /// <summary>
    /// Does nothing before the first CachePointer. The cache isn't cleared here, so a later call
    /// sends the same pointer again.
    /// </summary>
    public void RemoveCachedEventData()
    {
        if (_cachedEventData != null)
            DispatchRemoveEventDataSignal(_cachedEventData);
    }

    public void DispatchAddEventDataSignal(PointerEvent pointer) =>
        Channel.GetSignal<EffectsChannel.AddParticlesEventDataSignal>().Dispatch(pointer);

    public void DispatchRemoveEventDataSignal(PointerEvent pointer) =>
        Channel.GetSignal<EffectsChannel.RemoveParticlesEventDataSignal>().Dispatch(pointer);
}
