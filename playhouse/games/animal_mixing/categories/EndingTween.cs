namespace Playhouse.Games.AnimalMixing;

/// <summary>Joins in the ending of a sorting game, with a state of its own animator.</summary>
internal sealed class EndingTween : Component
{
    public enum TypeEndTween { Jump, Swing, ForGuitars, Vegetables, Wear }

    internal TypeEndTween typeEndFinalTween;

    private Animator _animator = null!;
    private Tween? _delayedEnd;

    private string EndState => typeEndFinalTween switch
    {
        TypeEndTween.ForGuitars => "Guitars",
        TypeEndTween.Vegetables => "End",
        _ => typeEndFinalTween.ToString(),
    };

    public void TakeAnimator()
    {
        _animator = Get<Animator>()!;
        _animator.Enabled = true;
    }

    /// <param name="switcher">Off, it goes back to "Default" at once. Vegetables play their ending either way.</param>
    public void FinalAnimation(bool switcher, float delay)
    {
        _delayedEnd?.Kill();
        if (!SceneObject.ActiveInTree)
            return;
        if (switcher || typeEndFinalTween == TypeEndTween.Vegetables)
            _delayedEnd = Tweens.Call(delay, () => _animator.Play(EndState)).InRealTime().BoundTo(this);
        else
            _animator.PlayFrom("Default", 0, layer: 0);
    }
}
