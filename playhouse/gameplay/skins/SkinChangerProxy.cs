using Playhouse.Core;

namespace Playhouse.Gameplay;

/// <summary>Knows looks, and dresses figures in them when the <see cref="SkinChannel"/> asks for it.</summary>
public sealed class SkinChangerProxy : Component
{
    /// <summary>The looks that it knows. Of two with the same numbers the first one counts.</summary>
    internal SkinData[] _skins = [];
    internal ISkinChangerBehaviour _skinChanger = null!;

    /// <summary>Its own figure.</summary>
    internal Skin? _skin;

    protected override void OnEnable()
    {
        var channel = Bus.GetChannel<SkinChannel>();
        ListenUntilDisabled(channel.GetSignal<SkinChannel.ChangeSkinByIdSignal>(), InvokeChangeSkin);
        ListenUntilDisabled(channel.GetSignal<SkinChannel.ChangeSkinByTargetSignal>(), InvokeChangeSkin);
    }

    public void SetSkin(Skin skin) => _skin = skin;

    public void InvokeChangeSkin(IObjectIdentifier skinId, IObjectIdentifier slotId)
    {
        if (_skin != null)
            InvokeChangeSkin(skinId, slotId, _skin);
    }

    public void InvokeChangeSkin(IObjectIdentifier skinId, IObjectIdentifier slotId, ISkinBehaviour target)
    {
        var slot = target.Alive()?.GetSlot(slotId);
        var look = Array.Find(_skins, skin => skin.SkinIdentifier.Matches(skinId));
        _skinChanger.ChangeSkin(slot, look?.GetSkinPart(slotId));
        slot?.DoSkinChangedAction();
    }
}
