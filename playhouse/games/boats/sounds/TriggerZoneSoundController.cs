/*
 * Switches a sound source on and fades it up to volume 1 when a boat enters the trigger, then
 * fades it to 0 and switches it off when the boat leaves.
 */
namespace Playhouse.Games.Boats;

/// <summary>Fades a sound in while the boat is inside its area.</summary>
public sealed class TriggerZoneSoundController : Component, ITriggerEnter, ITriggerExit
{
    internal SoundSource? _source;
    internal float _duration = 1;

    private Tween? _volumeTween;

    protected override void OnStart()
    {
        if (_source == null)
        {
            Enabled = false;
            return;
        }
        _source.PlayOnEnable = true;
        _source.Volume = 0;
        _source.Enabled = false;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (_source == null || !other.IsBoat())
            return;
        _source.Enabled = true;
        Fade(_source, 1, _duration);
    }

    public void OnTriggerExit(Collider other)
    {
        // Leaving takes half the time of entering: with a duration of 1, half a second.
        if (_source is { } source && other.IsBoat())
            Fade(source, 0, _duration / 2).OnDone(() => source.Enabled = false);
    }

    private Tween Fade(SoundSource source, float volume, float duration)
    {
        // Entering and leaving share one tween, so a boat that turns back halfway doesn't have two
        // fades pulling at the volume.
        _volumeTween?.Kill();
        return _volumeTween = source.VolumeTo(volume, duration);
    }
}
