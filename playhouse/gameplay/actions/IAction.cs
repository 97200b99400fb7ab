namespace Playhouse.Gameplay;

/// <summary>Something that a block can do, whatever it is.</summary>
public interface IAction
{
    void DoAction();
}
