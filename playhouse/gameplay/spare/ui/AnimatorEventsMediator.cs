namespace Playhouse.Gameplay;

/// <summary>Lets events of clips and scenes, which carry one value at most, set the parameters of an animator.</summary>
public sealed class AnimatorEventsMediator : Component
{
    internal string _integerParameterName = "";
    internal string _floatParameterName = "";
    internal Animator _animator = null!;

    /// <summary>Sets a flag to true; nothing sets it back.</summary>
    public void SetBool(string var) => _animator.Set(var, true);

    public void SetInteger(int value) => _animator.Set(_integerParameterName, value);

    public void SetFloat(int value) => _animator.Set(_floatParameterName, (float)value);

    public void SetTrigger(string parameter) => _animator.Set(parameter);
}
