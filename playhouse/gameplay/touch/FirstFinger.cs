namespace Playhouse.Gameplay;

/// <summary>
/// The finger that all proxies of its object follow: the first that comes down on it. Another that was down at the same time
/// never counts, not even once the first has gone, as nobody heard it begin.
/// </summary>
internal sealed class FirstFinger : Component, IBeforeDrag
{
    private PointerEvent? _pointer;

    public bool IsDown => _pointer is { IsDown: true };

    /// <summary>In pixels of the picture; null while no finger is down.</summary>
    public Vector2? Position => IsDown ? _pointer!.Position : null;

    /// <summary>It only slipped a little: what it took hold of was not carried anywhere.</summary>
    public bool HasSlipped => _pointer is { IsTap: true };

    public bool Accepts(PointerEvent pointer)
    {
        if (_pointer?.WasDownWith(pointer) != true)
            _pointer = pointer;
        return pointer == _pointer;
    }

    /// <summary>Claims its object at the press, also when a drag is all that its proxies tell of.</summary>
    public void OnBeforeDrag(PointerEvent pointer) => Accepts(pointer);
}
