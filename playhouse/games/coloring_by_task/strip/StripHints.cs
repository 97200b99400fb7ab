using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The hand taps a picture of the row, whose name is said. After a while it shows all ways to play, once.</summary>
internal sealed class StripHints : Hints<Transform>
{
    /// <summary>How far from the middle of the screen, in pixels, a picture is still worth pointing at.</summary>
    private const float Reach = 700;

    internal HintHand _hand = null!;
    internal FingerStrategyHint _ways = null!;
    internal List<ColoringMenuItemVisualization> _pictures = [];

    /// <summary>Says the names.</summary>
    internal SoundPlayer _voice = null!;

    private readonly Wait _rest = Wait.Seconds(1);
    private readonly Wait _pictureTime = Wait.Seconds(5);
    private bool _showsWays;
    private bool _hasShownWays;

    protected override Transform? NextTarget() => _showsWays ? _ways._finger : NextPicture()?.Transform;

    protected override void Show(Transform thing)
    {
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

    /// <summary>Finds a picture in sight, preferably one that is still to be painted.</summary>
    private ColoringMenuItemVisualization? NextPicture()
    {
        ColoringMenuItemVisualization? next = null;
        foreach (var picture in _pictures)
            if (((HandTarget)picture.Transform).OnScreen is { } place && MathF.Abs(place.X - Screen.Width / 2f) < Reach)
            {
                if (!picture._prefsFilter.IsPermitted())
                    return picture;
                next ??= picture;
            }
        return next;
    }
}
