namespace Playhouse.Shell;

/// <summary>Lets clips, its own or those of a ride, direct what a hero does.</summary>
public sealed class HeroAnimatorController : Component
{
    internal Animator HeroAnimator = null!;

    /// <summary>The number of acts plus one: they are numbered from 1 to below this.</summary>
    internal int AnimationCount;

    private int _lastAnimation;

    public void StartRuzzikAnimation(string stateName) => HeroAnimator.Play(stateName);

    /// <summary>Chooses the next act, another one than before if there are two.</summary>
    public void ChangeParamentrValue(string parameterName)
    {
        var hasToDiffer = _lastAnimation > 0 && AnimationCount > 2;
        var next = Chance.Range(1, hasToDiffer ? AnimationCount - 1 : AnimationCount);
        _lastAnimation = hasToDiffer && next >= _lastAnimation ? next + 1 : next;
        HeroAnimator.Set(parameterName, _lastAnimation);
    }

    public void DisableLayer(int index) => HeroAnimator.Layers[index].Weight = 0;

    public void EnableLayer(int index) => HeroAnimator.Layers[index].Weight = 1;
}
