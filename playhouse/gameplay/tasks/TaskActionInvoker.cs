namespace Playhouse.Gameplay;

/// <summary>Makes its object an answer. The scene binds <see cref="DoAction"/> to whatever chooses it, such as a tap.</summary>
public sealed class TaskActionInvoker : Component, IActionInvoker
{
    public event Action ActionComplete = static () => { };

    public void DoAction() => ActionComplete();
}
