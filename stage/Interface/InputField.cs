namespace Stage;

/// <summary>A line that is typed with the keyboard.</summary>
public sealed class InputField : InterfaceControl
{
    /// <summary>What was typed.</summary>
    public string Text { get; set; } = "";

    /// <summary>Shows dots in place of the letters.</summary>
    public bool IsPassword { get; set; }

    /// <summary>Shows what was typed.</summary>
    public Label? Display { get; set; }

    /// <summary>Raised with every letter.</summary>
    public SceneEvent<string> Changed { get; } = new();

    /// <summary>Enter was pressed in it.</summary>
    public SceneEvent Submitted { get; } = new();
}
