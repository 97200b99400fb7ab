namespace Playhouse.Shell;

/// <summary>Where a sticker is.</summary>
public enum StickerState
{
    OnDrag,
    OnBoard,

    /// <summary>Among those of which the child takes one.</summary>
    OnChoosingContainer,
}
