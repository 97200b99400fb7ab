namespace Stage;

/// <summary>The living particles of an emitter, the oldest first. Keeps its memory.</summary>
internal sealed class ParticlePool
{
    private Particle[] _items = [];

    public int Count { get; private set; }

    public Span<Particle> Living => _items.AsSpan(0, Count);

    public ref Particle Add(in Particle particle)
    {
        if (Count == _items.Length)
            Array.Resize(ref _items, Math.Max(16, Count * 2));
        _items[Count] = particle;
        return ref _items[Count++];
    }

    public void Clear() => Count = 0;

    /// <summary>Removes the particles whose time is over. The others keep their order, or one would jump in front of another.</summary>
    public void RemoveEnded()
    {
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            if (_items[i].Age >= _items[i].Life)
                continue;
            if (kept < i)
                _items[kept] = _items[i];
            kept++;
        }
        Count = kept;
    }
}
