namespace Playhouse.Books;

/// <summary>Calls dispatchers, wherever in the book they are.</summary>
public sealed class SenderAction : BaseAction
{
    /// <summary>Ids of the dispatchers to call; null to call <see cref="dispatcher"/> alone.</summary>
    internal int[]? dispatchers;

    internal int dispatcher = -1;

    protected override void ReadSettings(Table data)
    {
        dispatchers = data.GetArray<int>("dispatchers");
        dispatcher = data.Get("dispatcher", -1);
    }

    public override void Start() => In();

    public override void In()
    {
        base.Start();
        foreach (var id in dispatchers ?? [dispatcher])
            project.Find<DispatcherAction>(id)?.Dispatch();
    }
}
