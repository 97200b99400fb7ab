namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells which fingers leave a trail.</summary>
internal sealed class EffectsChannel : BaseChannel
{
    public sealed class AddParticlesEventDataSignal : ASignal<PointerEvent>;

    public sealed class RemoveParticlesEventDataSignal : ASignal<PointerEvent>;
}
