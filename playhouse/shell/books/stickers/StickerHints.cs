using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The hand carries one of the new stickers to the board whenever no finger has come for a while.</summary>
internal sealed class StickerHints : Hints<StickerObject>
{
    internal HintHand _hand = null!;
    internal NewStickersContainer _offer = null!;
    internal StickersDropArea _board = null!;

    /// <summary>It moves a sticker about.</summary>
    protected override bool IsFingerAtWork => Pointers.Dragged?.Get<StickerObject>() != null;

    protected override void OnWake() => _newcomerPause = 3;

    protected override StickerObject? NextTarget() => _offer.IsOffering ? _offer._stickerObjectsList[0] : null;

    protected override void Show(StickerObject sticker) => _hand.Drag(sticker.Transform, _board.FindFreePlace());

    protected override void Hide() => _hand.Hide();
}
