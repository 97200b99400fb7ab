using Playhouse.Core;

namespace Playhouse.Gameplay;

/// <summary>Sits on a thing that can be worn, and asks on the <see cref="SkinChannel"/> for it to be put on.</summary>
public sealed class SlotIdentifierTransmitter : Component
{
    internal IObjectIdentifier _skinId = null!;
    internal IObjectIdentifier _slotId = null!;

    /// <summary>Puts the part on every figure that has a <see cref="SkinChangerProxy"/> of its own.</summary>
    public void TransmitId() => TransmitId(_skinId, _slotId);

    /// <summary>Puts the part on this figure alone. What can't be dressed is left alone.</summary>
    public void TransmitIdWithSkin(SceneObject figure)
    {
        if (figure.Get<ISkinBehaviour>() is { } skin)
            TransmitIdWithSkin(_skinId, _slotId, skin);
    }

    public static void TransmitId(IObjectIdentifier skinId, IObjectIdentifier slotId) =>
        Bus.GetChannel<SkinChannel>().GetSignal<SkinChannel.ChangeSkinByIdSignal>().Dispatch(skinId, slotId);

    public static void TransmitIdWithSkin(IObjectIdentifier skinId, IObjectIdentifier slotId, ISkinBehaviour skin) =>
        Bus.GetChannel<SkinChannel>().GetSignal<SkinChannel.ChangeSkinByTargetSignal>().Dispatch(skinId, slotId, skin);
}
