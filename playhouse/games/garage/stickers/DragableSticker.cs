using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>The sticker of the garages.</summary>
public sealed class DragableSticker : BaseSticker
{
    internal (float Scale, float Seconds) _scaleOnDrag = (1.1f, 0.5f);
    internal (float Scale, float Seconds) _scaleOnSticking = (1, 0.2f);
    internal (float Scale, float Seconds) _scaleOnStuck = (1.1f, 0.2f);

    private static readonly PerRun<int> _stickersStack = new();

    private bool _isSticking;

    /// <summary>How many are on their way from being let go to being paint. The painter must stay on as long.</summary>
    public static int stickersStack { get => _stickersStack.Value; private set => _stickersStack.Value = value; }

    private protected override (float Scale, float Seconds) ScaleOnDrag => _scaleOnDrag;

    private protected override (float Scale, float Seconds)[] ScalesOnSticking => [_scaleOnSticking, _scaleOnStuck];

    /// <summary>Lets the painter go, also when the garage is left before the sticker is stuck.</summary>
    protected override void OnDestroy() => OnStuck();

    private protected override MagicPaint? FindPaint(Vector3 place) => PaintDepartment.Instance?.magicPaint;

    private protected override void OnPasted()
    {
        _isSticking = true;
        stickersStack++;
        Signals.Get<StickerPasteSignal>().Dispatch();
    }

    private protected override void OnStuck()
    {
        if (_isSticking)
            stickersStack--;
        _isSticking = false;
    }
}
