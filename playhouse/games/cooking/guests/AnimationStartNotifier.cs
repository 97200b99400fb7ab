namespace Playhouse.Games.Cooking;

/// <summary>Raises an event whenever its guest's animator begins a movement, also the same one again.</summary>
internal sealed class AnimationStartNotifier : Component
{
    internal Animator _animator = null!;

    /// <summary>Raised with the name of the state.</summary>
    internal readonly SceneEvent<string> _began = new();

    private string _state = "";
    private float _progress;

    protected override void OnLateFrame()
    {
        var current = _animator.Current;
        var isNew = current.StateName != _state || current.Progress < _progress;
        (_state, _progress) = (current.StateName, current.Progress);
        if (isNew)
            _began.Raise(_state);
    }
}
