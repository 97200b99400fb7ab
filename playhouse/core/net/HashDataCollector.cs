namespace Playhouse.Core;

/// <summary>Gathers what several components have to say in one request.</summary>
public sealed class HashDataCollector : Component
{
    private readonly List<Func<Table>> _dataFuncCollections = [];

    /// <summary>The provider is asked anew for each request.</summary>
    public void LinkData(Func<Table> provider) => _dataFuncCollections.Add(provider);

    /// <summary>Fails when two providers use the same key.</summary>
    public Table GetData()
    {
        var data = new Table();
        foreach (var provider in _dataFuncCollections)
            foreach (var (key, value) in provider())
                data.Add(key, value);
        return data;
    }
}
