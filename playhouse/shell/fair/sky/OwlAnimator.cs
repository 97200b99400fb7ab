namespace Playhouse.Shell;

/// <summary>Lets an owl pass its time with one clip after another, and jump when it is tapped.</summary>
public sealed class OwlAnimator : Component
{
    private const string Blinking = "Blinking";
    private const string Reset = "Rezet";

    /// <summary>Seconds until the next pastime, and until the jump that follows a tap.</summary>
    private const float Pause = 3;
    private const float JumpPause = 0.1f;

    private const float LookInterval = 0.25f;

    /// <summary>The clips after which it blinks.</summary>
    private static readonly string[] _stirring = ["Jump", "Jump2", "Head"];

    internal ClipPlayer animation = null!;
    internal string[] animations = [Blinking, "Head", "MoveEye", "Legs"];
    internal string[] animationsClick = ["Jump", "Jump2"];

    private float timer;
    private bool onStart = true;
    private float delta = Pause;
    private string? lastAnim;
    private string? nextAnimation;
    private string? playingAnimation;
    private Coroutine? _playing;

    protected override void OnFrame()
    {
        timer += Clock.FrameTime;
        if (timer <= delta && !onStart)
            return;
        onStart = false;
        if (animation.IsPlaying || TakeNext() is not { } next)
            return;
        lastAnim = next;
        Play(next);
        (timer, delta) = (0, Pause);
    }

    protected override void OnDisable() => StopCoroutines();

    protected override void OnDestroy() => animation.Alive()?.Stop();

    /// <summary>Lets it jump as soon as it sits straight again. Taps during a jump don't count.</summary>
    public void OnClick()
    {
        if (animationsClick.Contains(playingAnimation))
            return;
        animation.Stop();
        Play(Reset);
        nextAnimation = Chance.Pick(animationsClick);
        delta = JumpPause;
    }

    /// <summary>Null for now if chance picks the same as before.</summary>
    private string? TakeNext()
    {
        var next = nextAnimation ?? Chance.Pick(animations);
        if (nextAnimation == null && next == lastAnim)
            return null;
        nextAnimation = null;
        return next;
    }

    private void Play(string clip)
    {
        _playing?.Stop();
        _playing = StartCoroutine(PlayThrough(clip));
    }

    private IEnumerator<Wait> PlayThrough(string clip)
    {
        var pause = Wait.Seconds(LookInterval);
        while (true)
        {
            playingAnimation = clip;
            animation.Play(clip);
            while (animation.IsPlaying)
                yield return pause;
            playingAnimation = null;
            if (!_stirring.Contains(clip))
                yield break;
            clip = Blinking;
        }
    }
}
