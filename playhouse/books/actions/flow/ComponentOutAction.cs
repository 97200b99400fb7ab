namespace Playhouse.Books;

/// <summary>Where a <see cref="ComponentAction"/> completes.</summary>
public sealed class ComponentOutAction : BaseAction
{
    public override void InvokeMethod(string? name)
    {
        base.InvokeMethod(name);
        if (name == "Complete")
            parent?.Complete();
    }

    public override void Start()
    {
        base.Start();
        parent?.Complete();
    }
}
