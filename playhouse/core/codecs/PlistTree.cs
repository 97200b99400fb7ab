namespace Playhouse.Core;

/// <summary>Makes tables and lists of objects that may refer to each other as they like, in circles too.</summary>
/// <param name="mostReferences">Above it, a few lists hold each other again and again instead of holding data.</param>
internal sealed class PlistTree(Plist plist, PlistObjects objects, int mostReferences)
{
    private Nesting _nesting;
    private int _references;

    public object? Value(int number) => objects.KindOf(number) switch
    {
        PlistKind.Table => Table(plist.GetDict(number)!),
        PlistKind.List => List(plist.GetArray(number)!),
        _ => objects.Plain(number),
    };

    private Table Table(Plist.KeyValue[] entries)
    {
        Enter(entries.Length);
        var table = new Table(entries.Length);
        foreach (var (key, value) in entries)
            table[key] = Value(value);
        _nesting.Leave();
        return table;
    }

    private List<object?> List(int[] items)
    {
        Enter(items.Length);
        var list = new List<object?>(items.Length);
        foreach (var item in items)
            list.Add(Value(item));
        _nesting.Leave();
        return list;
    }

    private void Enter(int references)
    {
        _nesting.Enter();
        _references += references;
        if (_references > mostReferences)
            throw new ArgumentOutOfRangeException(nameof(references), "Lists and tables of the property list hold each other without end");
    }
}
