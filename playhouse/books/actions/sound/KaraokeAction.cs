namespace Playhouse.Books;

/// <summary>Reads a text aloud, whose words light up meanwhile. One text of a scene at a time.</summary>
public sealed class KaraokeAction : BaseAction
{
    /// <summary>Seconds after a touch in which whoever touches everything does so again.</summary>
    private const float LongestPause = 3;

    internal KaraokeComponent.HighlightType highlightType = KaraokeComponent.HighlightType.Fill;

    /// <summary>The kind of sound that the reader can switch off.</summary>
    internal string? tag;

    internal bool playing;

    /// <summary>Somebody else speaks first, also from another text of the scene. It goes on when it is told to.</summary>
    internal bool isHeld;

    /// <summary>Since it began, without those in which something lay over the scene.</summary>
    private float _seconds;

    /// <summary>A text was still being read when it began.</summary>
    private bool _isBegunAnew;

    /// <summary>Of these seconds, when the child touched something last.</summary>
    private float _lastTouch;

    /// <summary>Of these seconds, when the child is taken to listen again.</summary>
    private float _listensFrom;

    /// <summary>
    /// A voice that is switched off never ends, so whoever reads alone gets the time that it would take. Whoever touches everything begins
    /// the text anew again and again, and doesn't wait for its end.
    /// </summary>
    internal bool IsBeingRead =>
        playing && _seconds >= _listensFrom && (player.audioManager.Get(tag) || _seconds < Voice?.Seconds);

    private AudioComponent? Voice => targetNode?.audioComponent;

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        if (data.Get("highlight_type", "") == "word")
            highlightType = KaraokeComponent.HighlightType.Word;
        tag = data["tag"] as string;
        player.audioManager.onChange += OnTagStateChange;
    }

    public override void InvokeMethod(string? name)
    {
        if (name is not ("Pause" or "Resume"))
        {
            base.InvokeMethod(name);
            return;
        }
        isHeld = playing && name == "Pause";
        FollowPause();
    }

    public override void Start()
    {
        _isBegunAnew = scene.allSceneActions.Exists(static action => action is KaraokeAction { playing: true, isHeld: false });
        StopPlaying();
        foreach (var action in scene.allSceneActions)
            if (action is KaraokeAction { isHeld: false } karaoke)
                karaoke.StopPlaying();
        if (targetNode is { karaokeComponent: { } words, audioComponent: { } voice })
        {
            words.highlightType = highlightType;
            voice.Play(loop: false);
            playing = true;
            _seconds = _lastTouch = _listensFrom = 0;
            FollowPause();
        }
        InvokeRelations("Start");
    }

    public override void StopPlaying()
    {
        if (playing)
            Voice?.Stop();
        playing = isHeld = false;
    }

    public override void Pause()
    {
        base.Pause();
        FollowPause();
    }

    public override void Unpause()
    {
        base.Unpause();
        FollowPause();
    }

    public override void Update()
    {
        if (!scene.IsPaused)
            _seconds += Clock.FrameTime;
        if (Touches.WentDown)
            NoteTouch();
        FollowPause();
        if (playing && Voice is not { IsPlaying: true })
            Complete();
    }

    /// <summary>One alone leaves a child who listens in peace.</summary>
    private void NoteTouch()
    {
        if (_isBegunAnew && _seconds < _lastTouch + LongestPause)
            _listensFrom = _seconds + LongestPause;
        _lastTouch = _seconds;
    }

    private void OnTagStateChange(string changedTag, bool isOn) => FollowPause();

    /// <summary>
    /// The voice rests while something lies over the scene, and while the reader doesn't want to hear its kind. When a game closes, it
    /// doesn't begin before the page has heard how that ended, since a friend may have something to say.
    /// </summary>
    private void FollowPause()
    {
        if (!playing)
            return;
        if (isHeld || scene.IsPaused || !player.audioManager.Get(tag))
            Voice?.Pause();
        else if (!player.loading)
            Voice?.UnPause();
    }
}
