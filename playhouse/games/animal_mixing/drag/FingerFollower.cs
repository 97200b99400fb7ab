namespace Playhouse.Games.AnimalMixing;

/// <summary>Eases its object towards a finger, always with the same tween: a drag makes no garbage.</summary>
internal sealed class FingerFollower : Component
{
    private const float Lag = 0.3f;

    private Vector3 _from;
    private Vector3 _finger;
    private Tween? _way;

    public void MoveTo(Vector2 finger)
    {
        (_from, _finger) = (Transform.Position, finger);
        _way ??= Tweens.To(this, static _ => 0, static (f, share) => f.Transform.Position = Calc.Lerp(f._from, f._finger, share), 1, Lag);
        _way.Restart();
    }

    public void Stop() => _way?.Kill();
}
