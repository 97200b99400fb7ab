namespace Playhouse.Books;

/// <summary>Holds actions that start with the scene. Those in other kinds of actions wait to be called.</summary>
public sealed class GroupAction : BaseAction
{
    public override void AutoStart()
    {
        base.AutoStart();
        foreach (var action in actions)
            action.AutoStart();
    }
}
