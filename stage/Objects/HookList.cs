namespace Stage;

/// <summary>The components that get one of the repeating hooks, by order number. They may come and go while it is being called.</summary>
internal sealed class HookList(FrameHook hook)
{
    // Replaced, not changed, when a new order number comes: a pass goes on with the row that it began with.
    private Row[] _rows = [];

    public void Add(Component component)
    {
        if (component.Slots[(int)hook] < 0)
            RowOf(component.HookOrder).Add(component, (int)hook);
    }

    public void Remove(Component component)
    {
        if (component.Slots[(int)hook] >= 0)
            RowOf(component.HookOrder).Remove(component, (int)hook);
    }

    public void Run(Log log)
    {
        foreach (var row in _rows)
            Run(row, log);
    }

    private void Run(Row row, Log log)
    {
        row.Compact((int)hook);
        // What joins during the pass waits for the next one.
        var count = row.Count;
        for (var i = 0; i < count; i++)
        {
            if (row.Items[i] is not { } component)
                continue;
            try
            {
                switch (hook)
                {
                    case FrameHook.Frame: component.OnFrame(); break;
                    case FrameHook.LateFrame: component.OnLateFrame(); break;
                    default: component.OnStep(); break;
                }
            }
            catch (Exception error)
            {
                log.Failed(component, "On" + hook, error);
            }
        }
    }

    private Row RowOf(int order)
    {
        foreach (var row in _rows)
            if (row.Order == order)
                return row;
        var added = new Row(order);
        _rows = [.. _rows.Append(added).OrderBy(r => r.Order)];
        return added;
    }

    private sealed class Row(int order)
    {
        private int _gaps;

        public int Order => order;
        public int Count { get; private set; }
        public Component?[] Items { get; private set; } = new Component?[16];

        public void Add(Component component, int hook)
        {
            if (Count == Items.Length)
            {
                // A running pass reads Items anew at each step, so it may be replaced.
                var larger = new Component?[Count * 2];
                Items.CopyTo(larger, 0);
                Items = larger;
            }
            component.Slots[hook] = Count;
            Items[Count++] = component;
        }

        public void Remove(Component component, int hook)
        {
            Items[component.Slots[hook]] = null;
            component.Slots[hook] = -1;
            _gaps++;
        }

        public void Compact(int hook)
        {
            if (_gaps == 0)
                return;
            var kept = 0;
            for (var i = 0; i < Count; i++)
            {
                if (Items[i] is not { } component)
                    continue;
                component.Slots[hook] = kept;
                Items[kept++] = component;
            }
            Array.Clear(Items, kept, Count - kept);
            Count = kept;
            _gaps = 0;
        }
    }
}
