namespace Playhouse.Core;

/// <summary>Sets the next of its triggers at each tap, round and round.</summary>
public sealed class InteractiveObject : Component, IPointerDown
{
    /// <summary>The triggers in turn. The object begins in the state of the first, so the first tap sets the second.</summary>
    internal string[] _states = [];

    private string _currentState = "";

    protected override void OnWake() => _currentState = _states[0];

    public void OnPointerDown(PointerEvent pointer)
    {
        _currentState = _states[(Array.IndexOf(_states, _currentState) + 1) % _states.Length];
        GetAnimator()!.Set(_currentState);
    }

    public Animator? GetAnimator() => Get<Animator>();
}
