namespace Stage;

/// <summary>What the window tells of the keyboard.</summary>
/// <param name="Text">Of <see cref="KeyInputKind.Text"/> and <see cref="KeyInputKind.Composition"/>.</param>
/// <param name="Selects">Selects what the caret passes.</param>
public readonly record struct KeyInput(KeyInputKind Kind, string Text = "", bool Selects = false);
