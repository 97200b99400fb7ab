namespace Playhouse.Games.Cars;

/// <summary>Lets its animator choose one of some movements.</summary>
public sealed class PlayRandomAnimation : Component
{
    internal int maxRandomValue;

    /// <summary>The number that tells which one; none when empty.</summary>
    internal string parametrInt = "";

    /// <summary>True while it plays; none when empty.</summary>
    internal string parametrBool = "";

    private Animator _animator = null!;

    protected override void OnWake() => _animator = Get<Animator>()!;

    public void PlayAnimation()
    {
        SetPlaying(true);
        UpdateRandomNumber();
    }

    public void ResetAnimation() => SetPlaying(false);

    public void UpdateRandomNumber()
    {
        if (parametrInt != "" && maxRandomValue > 0)
            _animator.Set(parametrInt, Chance.Range(0, maxRandomValue));
    }

    private void SetPlaying(bool isPlaying)
    {
        if (parametrBool != "")
            _animator.Set(parametrBool, isPlaying);
    }
}
