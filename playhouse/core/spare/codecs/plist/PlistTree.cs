namespace Playhouse.Core;

/// <summary>Makes tables and lists of objects that may refer to each other as they like, in circles too.</summary>
internal sealed class PlistTree(PlistObjects objects)
{
    // Each reference takes a byte at least. Lists that several others share add some, but a few that hold each other again and
    // again would add billions.
    private int _referencesLeft = objects.Size + 100_000;
    private DepthGuard _depthGuard;

    public object? Value(int number) => objects.KindOf(number) switch
    {
        PlistKind.Table => Table(objects.Table(number)!),
        PlistKind.List => List(objects.List(number)!),
        _ => objects.Plain(number),
    };

    private Table Table(Plist.KeyValue[] entries)
    {
        Enter(entries.Length);
        var table = new Table(entries.Length);
        foreach (var (key, value) in entries)
            table[key] = Value(value);
        _depthGuard.Leave();
        return table;
    }

    private List<object?> List(int[] items)
    {
        Enter(items.Length);
        var list = new List<object?>(items.Length);
        foreach (var item in items)
            list.Add(Value(item));
        _depthGuard.Leave();
        return list;
    }

    private void Enter(int references)
    {
        _depthGuard.Enter();
        _referencesLeft -= references;
        if (_referencesLeft < 0)
            throw new ArgumentOutOfRangeException(nameof(references), "Lists and tables of the property list hold each other without end");
    }
}
