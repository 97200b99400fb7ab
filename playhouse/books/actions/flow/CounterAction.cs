namespace Playhouse.Books;

/// <summary>Counts its starts.</summary>
public sealed class CounterAction : BaseAction
{
    internal int value;

    public int Value => value;

    public override void InvokeMethod(string? name)
    {
        base.InvokeMethod(name);
        if (name == "Reset")
        {
            value = 0;
            InvokeRelations("Reset");
        }
        else if (name == "Decrement")
        {
            value--;
            Complete();
        }
    }

    public override void Start()
    {
        base.Start();
        value++;
        Complete();
    }

    public override void ResetAction()
    {
        value = 0;
        base.ResetAction();
    }
}
