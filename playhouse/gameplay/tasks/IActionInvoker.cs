namespace Playhouse.Gameplay;

/// <summary>Sits on an answer and tells when the child has chosen it.</summary>
public interface IActionInvoker
{
    event Action ActionComplete;

    void DoAction();
}
