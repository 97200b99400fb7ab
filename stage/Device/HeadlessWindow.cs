namespace Stage;

/// <summary>Stands in where the game runs without a window: it remembers its switches and opens nothing.</summary>
internal sealed class HeadlessWindow : IWindow
{
    public bool FullScreen { get; set; }

    public bool KeepsAwake { get; set; }

    public string Clipboard { get; set; } = "";

    public bool OpenLink(string address) => false;

    public void StartTextInput(Rect place, bool isPassword) { }

    public void StopTextInput() { }
}
