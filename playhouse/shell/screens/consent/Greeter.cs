namespace Playhouse.Shell;

/// <summary>A figure that waves as it appears and again now and then. A tap makes it hop.</summary>
internal sealed class Greeter : Component, IPointerClick
{
    internal Animator _animator = null!;
    internal SoundClip? _sound;
    internal float _firstPause = 0.5f;
    internal float _pause = 5;

    protected override void OnEnable() => StartCoroutine(Greet());

    public void OnPointerClick(PointerEvent pointer)
    {
        _animator.Set("hop");
        _sound?.PlayOnce();
    }

    private IEnumerator<Wait> Greet()
    {
        yield return Wait.Seconds(_firstPause);
        while (true)
        {
            _animator.Set("wave");
            yield return Wait.Seconds(_pause);
        }
    }
}
