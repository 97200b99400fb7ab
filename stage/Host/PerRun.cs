using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>
/// A process-wide value that belongs to the running host: <c>static readonly PerRun&lt;T&gt;</c> behind a static property.
/// A new host starts with a new one, so two runs, or two tests, never see each other. It lets go of what was destroyed, after
/// all <c>OnDestroy</c> of that frame: such a value starts anew, and such items leave a list or an array.
/// </summary>
public sealed class PerRun<T>(Func<T> make)
{
    private readonly int _slot = PerRunSlots.Next();

    /// <summary>Starts as the type's default: null, 0 or false.</summary>
    public PerRun() : this(() => default!) { }

    public T Value
    {
        get => Cell.Value;
        set => Cell.Value = value;
    }

    private Box Cell
    {
        get
        {
            var host = Host.Current;
            var cells = host.PerRunCells;
            return _slot < cells.Length && cells[_slot] is { } cell
                ? Unsafe.As<Box>(cell)
                : Make(host);
        }
    }

    private Box Make(Host host)
    {
        var box = new Box();
        host.KeepPerRunCell(_slot, box);
        box.Value = make();
        return box;
    }

    private sealed class Box : PerRunCell
    {
        public T Value = default!;

        protected override object? Held => typeof(T).IsValueType ? null : Value;
    }
}
