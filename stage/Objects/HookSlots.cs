using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>Where a component stands in each <see cref="HookList"/>; -1 for not at all.</summary>
[InlineArray(3)]
internal struct HookSlots
{
    private int _first;

    public static HookSlots None
    {
        get
        {
            var slots = new HookSlots();
            ((Span<int>)slots).Fill(-1);
            return slots;
        }
    }
}
