namespace Playhouse.Gameplay;

/// <summary>An action that a component can do.</summary>
public interface IAction
{
    void DoAction();
}
