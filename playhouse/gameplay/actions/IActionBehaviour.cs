namespace Playhouse.Gameplay;

/// <summary>Acts later, unless it is ended before.</summary>
public interface IActionBehaviour
{
    void BeginAction();

    void EndAction();
}
