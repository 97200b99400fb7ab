namespace Playhouse.Books;

/// <summary>Calls dispatchers, wherever in the book they are.</summary>
public sealed class SenderAction : BaseAction
{
    /// <summary>Goes before <see cref="dispatcher"/>.</summary>
    internal int[]? dispatchers;

    internal int dispatcher = -1;

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        dispatchers = data.GetArray<int>("dispatchers");
        dispatcher = data.Get("dispatcher", -1);
    }

    public override void Initialize(BaseAction source)
    {
        base.Initialize(source);
        if (source is not SenderAction other)
            return;
        dispatchers = other.dispatchers;
        dispatcher = other.dispatcher;
    }

    public override void Start() => In();

    public override void In()
    {
        base.Start();
        foreach (var id in dispatchers ?? [dispatcher])
            project.Find<DispatcherAction>(id)?.Dispatch();
    }
}
