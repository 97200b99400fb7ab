namespace Stage;

/// <summary>What developers want to see over everything while the game runs, and what they want to do without playing.</summary>
public static class DeveloperOverlay
{
    private static readonly PerRun<SceneObject> _canvas = new(static () =>
        Scenes.Permanent.Root.Add("Developer overlay", new Canvas { SortingLayerId = short.MaxValue, Order = int.MaxValue }));

    private static readonly PerRun<Dictionary<string, Action>> _actions = new(static () => []);
    private static readonly PerRun<bool> _hearsKey = new();

    /// <summary>Whether F9 runs all actions.</summary>
    public static bool HearsKey { get => _hearsKey.Value; set => _hearsKey.Value = value; }

    /// <summary>Lets <see cref="Run"/> and the key find it, until it is removed.</summary>
    public static void AddAction(string name, Action action) => _actions.Value[name] = action;

    public static void RemoveAction(string name) => _actions.Value.Remove(name);

    /// <summary>False, and a line in the log, when the present scene has no such action.</summary>
    public static bool Run(string name)
    {
        if (!_actions.Value.TryGetValue(name, out var action))
        {
            Log.Warn($"There is no action \"{name}\", only: {string.Join(", ", _actions.Value.Keys)}");
            return false;
        }
        action();
        return true;
    }

    internal static void RunByKey()
    {
        if (HearsKey)
            foreach (var name in _actions.Value.Keys.ToArray())
                Run(name);
    }

    /// <summary>A text that fingers go through. It stays until it is destroyed.</summary>
    /// <param name="place">Of its upper left corner, in pixels to the right and down from that of the screen.</param>
    public static Label AddLabel(Vector2 place, float fontSize, Color color)
    {
        var label = new Label { FontSize = fontSize, Color = color, Alignment = Alignment.TopLeft, TakesPointers = false };
        _canvas.Value.Add("Label", LayoutRect.At(Alignment.TopLeft, (place.X, -place.Y)), label);
        return label;
    }
}
