namespace Playhouse.Gameplay;

/// <summary>Takes an object to one place after another, always with the same tween: a new target in every frame makes no garbage.</summary>
internal sealed class RetargetableTween(Transform thing)
{
    private Tween? _way;
    private Vector3 _from;
    private Vector3 _to;

    public bool IsMoving => _way is { IsRunning: true };

    public Tween To(Vector3 place, float seconds)
    {
        (_from, _to) = (thing.Position, place);
        if (_way?.Length == seconds)
        {
            _way.Restart();
            return _way;
        }
        _way?.Kill();
        return _way = Tweens.To(thing, static _ => 0f, Show, 1, seconds);
    }

    public void Finish() => _way?.Finish();

    public void Stop() => _way?.Kill();

    private void Show(Transform thing, float share) => thing.Position = share == 1 ? _to : Calc.Lerp(_from, _to, share);
}
