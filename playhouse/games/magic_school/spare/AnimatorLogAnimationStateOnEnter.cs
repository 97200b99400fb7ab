namespace Playhouse.Games.MagicSchool;

/// <summary>Tells the log when its state is entered and left.</summary>
public sealed class AnimatorLogAnimationStateOnEnter : StateBehaviour
{
    internal string _animationName = "";

    public override void OnEnter(Animator animator) => Log.Info("-> Enter State: " + _animationName);

    public override void OnExit(Animator animator) => Log.Info("-> Exit State: " + _animationName);
}
