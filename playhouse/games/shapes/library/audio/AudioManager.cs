namespace Playhouse.Games.Shapes;

/// <summary>Gives each sound a player of its own, and has one volume and one pause for all of them.</summary>
public class AudioManager : Component
{
    /// <summary>The names of the three that the game has.</summary>
    public const string Sfx = "Sfx";
    public const string Music = "Music";
    public const string Voice = "Voice";

    /// <summary>All players are copies of its object.</summary>
    internal AudioPlayer? _Etalon;

    private readonly List<AudioPlayer> _players = [];
    private readonly List<AudioPlayer> _singleSounds = [];
    private readonly Stack<AudioPlayer> _pool = [];

    /// <summary>The volume of all its sounds, from 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Calc.Clamp01(value);
            ApplyVolume();
        }
    } = 1;

    /// <summary>The volume in whole percent.</summary>
    public int IntVolume
    {
        get => (int)(Volume * 100);
        set => Volume = value / 100f;
    }

    public bool IsPause { get; private set; }

    protected override void OnFrame() => ApplyVolume();

    public virtual string GetManagerName() => "BaseAudio";

    /// <summary>Plays a clip. Null without one.</summary>
    /// <inheritdoc cref="AudioPlayer.Play"/>
    public AudioPlayer? Play(SoundClip? clip, bool loop = false, float volume = 1, Transform? source = null, bool followSource = true) =>
        Start(clip, player => player.Play(loop, volume, source, followSource));

    /// <inheritdoc cref="Play"/>
    public AudioPlayer? SimplePlay(SoundClip? clip) => Play(clip);

    /// <summary>Plays a clip once, after this many seconds. Null without a clip.</summary>
    /// <inheritdoc cref="AudioPlayer.Play"/>
    public AudioPlayer? PlayDelayed(SoundClip? clip, float delay, float volume = 1, Transform? source = null, bool followSource = true) =>
        Start(clip, player => player.PlayDelayed(delay, volume, source, followSource));

    /// <summary>Plays a clip that rises from silence. Null without one.</summary>
    /// <inheritdoc cref="AudioPlayer.Play"/>
    public AudioPlayer? FadeIn(
        SoundClip? clip, float fadeDuration, bool loop = false, float volume = 1, Transform? source = null, bool followSource = true) =>
        Start(clip, player => player.FadeIn(fadeDuration, loop, volume, source, followSource));

    /// <summary>Plays a clip once. Null without one, and while an earlier call for the same clip still sounds.</summary>
    /// <inheritdoc cref="AudioPlayer.Play"/>
    public AudioPlayer? PlaySingle(SoundClip? clip, float volume = 1, Transform? source = null, bool followSource = true)
    {
        if (_singleSounds.Exists(player => player.AudioClip == clip))
            return null;
        var player = Play(clip, loop: false, volume, source, followSource);
        if (player != null)
            _singleSounds.Add(player);
        return player;
    }

    /// <summary>Holds all sounds, and those that are still to start.</summary>
    public void Pause()
    {
        if (IsPause)
            return;
        IsPause = true;
        foreach (var player in _players)
            player.Pause();
    }

    public void Continue()
    {
        if (!IsPause)
            return;
        IsPause = false;
        foreach (var player in _players)
            player.Continue();
    }

    /// <summary>A player that holds the clip and is still to be started. Its end brings it back.</summary>
    public AudioPlayer Construct(SoundClip clip)
    {
        var player = Allocate();
        player.Set(clip);
        player.StartEvent.Add(OnPlayerStart);
        player.StopEvent.Add(OnPlayerStop);
        player.DestroyEvent.Add(OnPlayerDestroy);
        player.SceneObject.Name = clip.Name;
        return player;
    }

    /// <summary>An idle player, or a new one.</summary>
    public AudioPlayer Allocate()
    {
        if (!_pool.TryPop(out var player))
            player = MakePlayer();
        player.Expose();
        player.SceneObject.Active = true;
        return player;
    }

    /// <summary>False for the player of another manager.</summary>
    public bool Free(AudioPlayer player)
    {
        if (player.Manager != this)
        {
            Log.Warn($"Invalid Player Manager '{player.SceneObject.Name}'");
            return false;
        }
        player.Dispose();
        player.SceneObject.Active = false;
        _pool.Push(player);
        return true;
    }

    /// <summary>Destroys the idle players.</summary>
    public void DestroyUnused()
    {
        while (_pool.TryPop(out var player))
            player.SceneObject.Destroy();
    }

    private void ApplyVolume()
    {
        foreach (var player in _players)
            player.ApplyVolume();
    }

    private AudioPlayer? Start(SoundClip? clip, Func<AudioPlayer, bool> start)
    {
        if (clip == null)
            return null;
        var player = Construct(clip);
        if (start(player))
            return player;
        Free(player);
        return null;
    }

    private AudioPlayer MakePlayer()
    {
        var made = _Etalon.Alive()?.SceneObject.Copy(SceneObject) ?? SceneObject.Add("sound", new AudioPlayer());
        var player = made.Get<AudioPlayer>()!;
        player.Initialize(this);
        return player;
    }

    private void OnPlayerStart(AudioPlayer player) => _players.Add(player);

    private void OnPlayerStop(AudioPlayer player)
    {
        _players.Remove(player);
        _singleSounds.Remove(player);
        Free(player);
    }

    private void OnPlayerDestroy(AudioPlayer player)
    {
        _players.Remove(player);
        _singleSounds.Remove(player);
    }
}
