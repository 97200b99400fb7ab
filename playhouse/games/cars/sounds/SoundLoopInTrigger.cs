/*
 * Fades a looping source in and out as tagged colliders enter and leave. Entering starts the
 * source, staying begins the rise in volume once, and the last exit begins the fall, after which
 * the source is disabled. All fades go through one tween.
 */
namespace Playhouse.Games.Cars;

/// <summary>A loop that swells while the car is in an area.</summary>
public sealed class SoundLoopInTrigger : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    internal string targetObjectTag = ConstantsCars.Car;
    internal float transitionDuration = 1;
    internal float _minVolume;
    internal float _maxVolume = 1;

    private SoundSource _source = null!;
    private Tween? _volumeTween;
    private bool _isVolumeIncreasing;

    // A car comes with several colliders.
    private int _inside;

    protected override void OnStart()
    {
        _source = Get<SoundSource>()!;
        (_source.Enabled, _source.Loops) = (false, false);
    }

    // Nobody tells that the car leaves an area which is switched off.
    protected override void OnDisable()
    {
        _inside = 0;
        _isVolumeIncreasing = false;
        _volumeTween?.Kill();
        // The source is found only in OnStart, and may be gone by now.
        if (_source.Alive() is { } source)
            (source.Enabled, source.Volume) = (false, _minVolume);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != targetObjectTag)
            return;
        _inside++;
        _source.Loops = true;
        // Still enabled means that it plays or is fading out. It isn't started afresh; the next
        // stay turns the volume up again.
        if (_source.Enabled)
            return;
        _source.Enabled = true;
        _source.Play();
    }

    public void OnTriggerStay(Collider other)
    {
        if (_isVolumeIncreasing || other.SceneObject.Tag != targetObjectTag)
            return;
        _isVolumeIncreasing = true;
        Fade(_maxVolume);
    }

    public void OnTriggerExit(Collider other)
    {
        // Only a collider with the tag is counted down: with three inside, the first two exits end
        // here and the third fades.
        if (other.SceneObject.Tag != targetObjectTag || --_inside > 0)
            return;
        _isVolumeIncreasing = false;
        Fade(_minVolume).OnDone(() => _source.Enabled = false);
    }

    private Tween Fade(float volume)
    {
        // Two tweens at once would pull the same volume both ways.
        _volumeTween?.Kill();
        return _volumeTween = _source.VolumeTo(volume, transitionDuration).Ease(Ease.InOutSine);
    }
}
