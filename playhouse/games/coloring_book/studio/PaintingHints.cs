using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringBook;

/// <summary>Has the hand paint over the page, until the child has done so.</summary>
internal sealed class PaintingHints : Hints<PageCanvas>
{
    internal PageCanvas _canvas = null!;
    internal HintHand _hand = null!;

    private static readonly Vector2 _start = (-2.6f, 1);

    /// <summary>The corners of a zigzag, as a child fills a shape.</summary>
    private static readonly Vector2[] _way = [(-0.4f, 1.9f), (-1.4f, -0.2f), (1, 1.1f), (0, -1.2f), (2.2f, 0.2f)];

    private bool _knowsPainting;

    public void NotePainting() => _knowsPainting = true;

    protected override PageCanvas? NextToTouch() => _knowsPainting || _canvas.Sheet == null ? null : _canvas;

    protected override void Show(PageCanvas canvas)
    {
        Vector2 middle = canvas.Transform.Position;
        var gesture = _hand.Lead(middle + _start).FadeIn().Down().Rest(0.2f);
        foreach (var corner in _way)
            gesture.MoveTo(middle + corner, 0.4f, Ease.InOutSine);
        gesture.Up().Rest(0.2f).FadeOut().Rest(1.5f).Repeat();
    }

    protected override void Hide() => _hand.Hide();
}
