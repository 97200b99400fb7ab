namespace Playhouse.Gameplay;

/// <summary>
/// Answers a touch with a movement and a sound as soon as the finger lands, and now and then moves by itself. Without a collider
/// of its own it feels all of its picture, and no less than a fingertip.
/// </summary>
public sealed class TouchReaction : Component, IPointerDown
{
    internal SoundClip? _sound;
    internal float _volume = 1;
    internal float _pitch = 1;

    /// <summary>
    /// The clip that answers a touch; not for an object with an <see cref="Animator"/>. With neither this nor <see cref="_reaction"/>, it
    /// is squeezed.
    /// </summary>
    internal Clip? _movement;
    internal Action? _reaction;
    internal Clip? _idle;

    /// <summary>Seconds between two idle movements, on average.</summary>
    internal float _idleInterval = 5;

    private ClipPlayer? _player;
    private Tween? _squeeze;

    /// <summary>A second touch begins the sound anew, and it ends with its object.</summary>
    public SoundSource Voice { get; private set; } = null!;

    protected override void OnWake()
    {
        Voice = SceneObject.Add(new SoundSource { Clip = _sound, Volume = _volume, Pitch = _pitch });
        if (_movement != null || _idle != null)
            _player = Get<ClipPlayer>() ?? SceneObject.Add<ClipPlayer>();
        if (Get<TouchArea>() == null)
            SceneObject.Add<TouchArea>();
    }

    protected override void OnEnable()
    {
        if (_idle != null)
            StartCoroutine(PlayIdle(_player!, _idle));
    }

    protected override void OnDisable() => StopCoroutines();

    public void OnPointerDown(PointerEvent pointer) => React();

    /// <summary>Reacts as if it had been touched.</summary>
    public void React()
    {
        if (_sound != null)
            Voice.Play();
        if (_movement != null)
            _player!.Play(_movement);
        else if (_reaction == null)
            Squeeze();
        _reaction?.Invoke();
    }

    private IEnumerator<Wait> PlayIdle(ClipPlayer player, Clip idle)
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(_idleInterval * 0.5f, _idleInterval * 1.5f));
            if (!player.IsPlaying)
                player.Play(idle);
        }
    }

    private void Squeeze()
    {
        // The next one begins from its own size again.
        _squeeze?.Finish();
        _squeeze = Transform.PunchScale(Vector3.Scale(Transform.Scale, (0.12f, -0.12f)), 0.7f, swings: 5);
    }
}
