using Stage;

namespace Director.Trials;

/// <summary>Flies to the paper when it is touched, and wipes it clean to and fro.</summary>
internal sealed class Sponge : Component, IPointerClick
{
    internal SpriteRenderer _paper = null!;
    internal Bitmap _painting = null!;
    internal Color32 _clean;
    internal SoundClip _sound = null!;

    /// <summary>In widths and heights of the paper, from its middle.</summary>
    private static readonly Vector3[] _turns = [(-0.5f, 0.35f), (0.5f, 0.35f), (0.5f, 0), (-0.5f, 0), (-0.5f, -0.35f), (0.5f, -0.35f)];

    private readonly SoftBrush _wiper = new(260);
    private Sequence? _way;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_way is not { IsRunning: true })
            StartRoutine(Wipe());
    }

    private IEnumerator<Wait> Wipe()
    {
        _sound.PlayOnce();
        _way = new Sequence();
        foreach (var turn in _turns)
            _way.Append(Transform.MoveTo(_paper.WorldBounds.Center + Vector3.Scale(turn, _paper.WorldBounds.Size), 0.35f).Ease(Ease.InOutSine));
        _way.Append(Transform.MoveTo(Transform.Position, 0.4f));

        var at = _paper.PixelAt(Transform.Position);
        while (_way.IsRunning)
        {
            yield return Wait.NextFrame;
            at = _wiper.Stroke(_painting, at, _paper.PixelAt(Transform.Position), _clean);
        }
    }
}
