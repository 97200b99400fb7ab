using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>
/// The hand taps a picture of the row, whose name is said, or moves the row to where one is still white. After a while it shows all ways
/// to play, once.
/// </summary>
internal sealed class StripHints : Hints<Transform>
{
    /// <summary>How far from the middle of the screen, in pixels, a picture is still worth pointing at.</summary>
    private const float Reach = 750;

    /// <summary>How far the hand moves the row, and at which height, in pixels.</summary>
    private const float Swipe = 700;
    private const float SwipeHeight = 600;

    internal HintHand _hand = null!;
    internal FingerStrategyHint _ways = null!;
    internal List<ColoringMenuItemVisualization> _pictures = [];
    internal Transform _row = null!;

    /// <summary>Says the names.</summary>
    internal SoundPlayer _voice = null!;

    private readonly Wait _rest = Wait.Seconds(1);
    private readonly Wait _pictureTime = Wait.Seconds(5);
    private bool _showsWays;
    private bool _hasShownWays;

    protected override Transform? NextTarget() => _showsWays ? _ways._finger : NextPicture();

    protected override void Show(Transform thing)
    {
        if (thing == _row)
        {
            SwipeToWhite();
            return;
        }
        _hand.Tap(thing);
        if (_showsWays)
            return;
        thing.SceneObject.Get<PaintSoundPlayer>()!.PlaySelected();
        if (!_hasShownWays)
            StartCoroutine(ShowWays());
    }

    protected override void Hide()
    {
        StopCoroutines();
        _hand.Hide();
        _voice.Stop();
        _showsWays = false;
    }

    private IEnumerator<Wait> ShowWays()
    {
        yield return _pictureTime;
        _showsWays = _hasShownWays = true;
        for (var shown = 0; shown < _ways._transforms.Count; shown++)
        {
            _ways.SetNextPosition();
            yield return _rest;
        }
        _showsWays = false;
    }

    /// <summary>
    /// Finds a picture in sight that is still to be painted. When there are only others, the row should be moved, and when there are none
    /// at all, any will do.
    /// </summary>
    private Transform? NextPicture()
    {
        Transform? painted = null;
        var isAnyWhite = false;
        foreach (var picture in _pictures)
        {
            var isWhite = !picture._prefsFilter.IsPermitted();
            isAnyWhite |= isWhite;
            if (WayTo(picture) is not (> -Reach and < Reach))
                continue;
            if (isWhite)
                return picture.Transform;
            painted ??= picture.Transform;
        }
        return isAnyWhite ? _row : painted;
    }

    /// <summary>Pixels from the middle of the screen to a picture. Null while the row isn't shown.</summary>
    private static float? WayTo(ColoringMenuItemVisualization picture) => ((HandTarget)picture.Transform).OnScreen?.X - Screen.Width / 2f;

    private void SwipeToWhite()
    {
        var white = _pictures.Find(static picture => !picture._prefsFilter.IsPermitted())!;
        var way = WayTo(white) > 0 ? -Swipe : Swipe;
        _hand.Swipe(HandTarget.AtPixel(((Screen.Width - way) / 2f, SwipeHeight)), (way, 0));
    }
}
