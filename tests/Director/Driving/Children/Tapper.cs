using Stage;

namespace Director;

/// <summary>
/// Only taps, a little sloppily, on what the hand shows and near it. When the hand comes again all the same, and drags, it learns that.
/// </summary>
internal sealed class Tapper(Driver driver, int seed = 1) : Child(driver, seed)
{
    /// <summary>Pixels by which a tap may slide.</summary>
    private const int Slide = 30;

    /// <summary>Pixels by which it may miss what the hand shows.</summary>
    private const int Miss = 25;

    /// <summary>Taps in vain, after which it looks at the hand anew.</summary>
    private const int TapsToLearn = 4;

    private IReadOnlyList<Press>? _shown;
    private int _taps;
    private float _nextTap;

    protected override bool Act()
    {
        if (Watch.Shown is { } shown)
        {
            Note($"is shown {string.Join(", ", shown)}");
            Count(shown[0]);
            _shown = shown;
            if (_taps >= TapsToLearn && shown.Any(static press => press.IsDrag))
            {
                foreach (var press in shown)
                    Do(press);
                // What it has dragged is no longer there.
                (_shown, _taps) = (null, 0);
            }
            Rest();
        }
        if (_shown == null || Clock.UnscaledTime < _nextTap)
            return false;
        _nextTap = Clock.UnscaledTime + 0.6f + Luck.NextSingle();
        TapNear(_shown[_taps++ % _shown.Count].Start);
        return true;
    }

    protected override void ForgetAll()
    {
        base.ForgetAll();
        _shown = null;
        _taps = 0;
    }

    private void TapNear(Vector2 point)
    {
        // A book takes a longer slide for a stroke.
        var slide = Pointers.TapSlip == 0 ? Pointers.DragThreshold - 1 : Slide;
        var from = point + Any(Miss);
        Note($"taps near {point.X:0} {point.Y:0}");
        Driver.Press(from);
        Driver.Move(from + Any(slide / MathF.Sqrt(2)), seconds: 0.1f + 0.15f * Luck.NextSingle());
        Driver.Release();
    }

    private Vector2 Any(float most) => ((Luck.NextSingle() * 2 - 1) * most, (Luck.NextSingle() * 2 - 1) * most);
}
