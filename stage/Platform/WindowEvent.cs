namespace Stage;

/// <summary>Something that the player or the system did to the window.</summary>
/// <param name="Pointer">Filled for <see cref="WindowEventKind.Pointer"/>; beyond the picture's edges on the bars.</param>
/// <param name="Key">Filled for <see cref="WindowEventKind.Key"/>.</param>
internal readonly record struct WindowEvent(WindowEventKind Kind, PointerInput Pointer = default, KeyInput Key = default);
