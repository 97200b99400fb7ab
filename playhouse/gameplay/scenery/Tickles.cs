/*
 * Plays _movement on a tap, with the sound if there is one, then raises _tickled. If _pastime is
 * set, enabling starts a routine that plays it from time to time, and disabling stops it. Both use
 * the one ClipPlayer added on wake.
 */
namespace Playhouse.Gameplay;

/// <summary>Answers a tap with a movement and a sound, and now and then moves by itself.</summary>
public sealed class Tickles : Component, IPointerDown
{
    internal Clip _movement = Movements.Hop;
    internal Clip? _pastime;
    internal SoundClip? _sound;
    internal float _rest = 5;
    internal readonly SceneEvent _tickled = new();

    private ClipPlayer _player = null!;

    protected override void OnWake() => _player = SceneObject.Add<ClipPlayer>();

    protected override void OnEnable()
    {
        if (_pastime != null)
            StartRoutine(PassTime(_pastime));
    }

    protected override void OnDisable() => StopRoutines();

    public void OnPointerDown(PointerEvent pointer)
    {
        _player.Play(_movement);
        _sound?.PlayOnce();
        _tickled.Raise();
    }

    private IEnumerator<Wait> PassTime(Clip pastime)
    {
        while (true)
        {
            // With _rest at 5, each wait is drawn between 2.5 and 7.5 seconds.
            yield return Wait.Seconds(Chance.Range(_rest * 0.5f, _rest * 1.5f));
            // A clip still playing isn't cut off: this turn is skipped and a new wait begins.
            if (!_player.IsPlaying)
                _player.Play(pastime);
        }
    }
}
