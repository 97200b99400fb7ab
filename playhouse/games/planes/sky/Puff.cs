/*
 * When the plane enters its trigger, plays a sound and starts one sequence that swells it, shrinks
 * it to nothing, waits and grows it back.
 */
namespace Playhouse.Games.Planes;

/// <summary>Pops when the plane comes through, and swells again later.</summary>
public sealed class Puff : Component, ITriggerEnter
{
    internal SoundClip _sound = Content.Sound("cloud-puff");

    private const float ComesBackAfter = 6;

    private Sequence? _pop;

    protected override void OnDestroy() => _pop?.Kill();

    public void OnTriggerEnter(Collider other)
    {
        // The wait counts as running too, so further touches do nothing for 0.12 + 0.1 + 6 + 0.5 =
        // 6.72 seconds.
        if (!other.IsPlane() || _pop is { IsRunning: true })
            return;
        _sound.PlayOnce(volume: 0.5f, pitch: Chance.Range(0.9f, 1.3f));
        _pop = new Sequence()
            .Append(Transform.ScaleTo(1.6f, 0.12f))
            .Append(Transform.ScaleTo(0, 0.1f))
            .Interval(ComesBackAfter)
            .Append(Transform.ScaleTo(1, 0.5f).Ease(Ease.OutBack));
    }
}
